import { forces } from '@/composer/forces';
import { demandeExemple } from '../../essais/exemple';
import { lancer, type Services } from '../../essais/lancer';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterEach(() => services.controler('moteur', { retenir: false }));
afterAll(() => services.arreter());

type Reponse = Record<string, unknown>;

/** Calls an endpoint as the app does: the JSON answer, whatever its status. */
async function appeler(chemin: string, corps?: unknown, jeton = ''): Promise<Reponse> {
  const reponse = await fetch(services.url + chemin, {
    method: corps === undefined ? 'GET' : 'POST',
    headers: { 'Content-Type': 'application/json', ...(jeton && { Authorization: `Bearer ${jeton}` }) },
    body: JSON.stringify(corps),
  });
  return (await reponse.json()) as Reponse;
}

/** Asks about a job until it ends. */
async function attendre(tache: Reponse, jeton: string): Promise<Reponse> {
  let etat = tache;
  while (etat.etat === 'attente' || etat.etat === 'calcul') {
    await new Promise((resoudre) => setTimeout(resoudre, 50));
    etat = await appeler('/api/compose', { id: tache.id }, jeton);
  }
  return etat;
}

/** A player's mail, which leaves just after what it announces is stored. */
async function courrierDe(email: string) {
  for (;;) {
    const siens = (await services.controler('courrier')).filter(({ a }: { a: string }) => a === email);
    if (siens.length > 0) return siens;
    await new Promise((resoudre) => setTimeout(resoudre, 50));
  }
}

test('a job goes through its steps and ends with the armies, for its player alone', async () => {
  const [anne, benoit] = [await services.joueur(), await services.joueur()];
  await services.controler('moteur', { retenir: true });
  const tache = await appeler('/api/compose', demandeExemple(9), anne.jeton);
  expect(tache).toMatchObject({ etat: 'attente', position: 1, secondes: expect.any(Number) });
  const etapes = [];
  for (let i = 0; i < 4; i++) {
    await services.controler('moteur', { avancer: true });
    const { etat, etape, etapes: sur } = await appeler('/api/compose', { id: tache.id }, anne.jeton);
    etapes.push([etat, etape, sur]);
  }
  expect(etapes).toEqual([1, 2, 3, 4].map((etape) => ['calcul', etape, 4]));
  expect(await appeler('/api/compose', { id: tache.id }, benoit.jeton)).toEqual({ error: 'unknown job' });
  await services.controler('moteur', { retenir: false });
  const { etat, resultat } = await attendre(tache, anne.jeton);
  expect([etat, (resultat as { armies: unknown[] }).armies.length]).toEqual(['prete', 3]);
});

test('a journey composes the three models by itself, gives back what it was sent, and mails its player', async () => {
  const { jeton, email } = await services.joueur();
  expect(await appeler('/api/parcours', undefined, jeton)).toEqual({ aucun: true });
  const reglages = { moteur: '1', nArmies: 5, capitales: [], niveau50: false };
  const { objective: _, version: __, ...fiche } = demandeExemple(9);
  const depart = await appeler(
    '/api/parcours',
    { ...fiche, lang: 'fr', mail: true, reglages, compte: '{"d":[]}' },
    jeton,
  );
  expect(depart).toMatchObject({
    etat: 'encours',
    reglages,
    compte: '{"d":[]}',
    mail: true,
    mailEnvoye: false,
  });
  const lire = () => appeler('/api/parcours?deja=brasier%2Ccascade', undefined, jeton);
  let suite = await lire();
  while (suite.etat === 'encours') {
    await new Promise((resoudre) => setTimeout(resoudre, 50));
    suite = await lire();
  }
  expect(suite).toMatchObject({ id: depart.id, etat: 'fini', mailEnvoye: true });
  expect(suite.modeles).toEqual({
    brasier: { etat: 'prete' },
    cascade: { etat: 'prete' },
    arbitre: { etat: 'prete', resultat: expect.objectContaining({ armies: expect.any(Array) }) },
  });
  expect(await courrierDe(email)).toEqual([
    expect.objectContaining({ a: email, sujet: 'Tes armées sont prêtes' }),
  ]);
});

test('a player gets ten of these mails an hour, however soon the journeys end', async () => {
  const { jeton, email } = await services.joueur();
  for (let i = 0; i < 12; i++) {
    let { etat } = await appeler('/api/parcours', { mail: true }, jeton);
    while (etat === 'encours') etat = (await appeler('/api/parcours', undefined, jeton)).etat;
  }
  // The end is told before the mail leaves, and taken back when it doesn't
  while ((await appeler('/api/parcours', undefined, jeton)).mailEnvoye);
  expect(await courrierDe(email)).toHaveLength(10);
});

test('of the journeys that a player starts at once, the engine keeps one', async () => {
  const { jeton } = await services.joueur();
  await Promise.all(Array.from({ length: 30 }, () => appeler('/api/parcours', demandeExemple(25), jeton)));
  const { position } = await appeler('/api/compose', demandeExemple(9), jeton);
  expect(position ?? 1).toBeLessThan(5);
  await appeler('/api/parcours/annuler', {}, jeton);
});

test('a cancelled journey stays cancelled, with the models that were ready', async () => {
  const { jeton } = await services.joueur();
  await services.controler('moteur', { retenir: true });
  const depart = await appeler('/api/parcours', demandeExemple(10), jeton);
  const enCours = await appeler('/api/parcours', undefined, jeton);
  expect(enCours).toMatchObject({ modeles: { brasier: { etat: 'attente', file: true, position: 1 } } });
  await services.controler('moteur', { avancer: true });
  expect(await appeler('/api/parcours', undefined, jeton)).toMatchObject({
    modeles: {
      brasier: { etat: 'calcul', etape: 1, debut: expect.any(Number) },
      cascade: { etat: 'attente' },
    },
  });
  await appeler('/api/parcours/annuler', {}, jeton);
  expect(await appeler('/api/parcours', undefined, jeton)).toMatchObject({
    id: depart.id,
    etat: 'annule',
    modeles: { brasier: { etat: 'annule' }, cascade: { etat: 'annule' }, arbitre: { etat: 'annule' } },
  });
});

test('a finished showcase waits in the table for its player alone, who is mailed once', async () => {
  const [anne, benoit] = [await services.joueur(), await services.joueur()];
  const research = { soin_army1: 1 };
  const demande = demandeExemple(3, {
    type: 'presentoir',
    version: '2',
    niveau50: true,
    mail: true,
    research,
  });
  const [tache] = await Promise.all([1, 2].map(() => appeler('/api/compose', demande, anne.jeton)));
  const { resultat } = await attendre(tache!, anne.jeton);
  const table = ({ supabase }: typeof anne) => supabase.from('presentoir_resultats');
  const lire = async (joueur: typeof anne) => (await table(joueur).select('sig,niveau50,presentoir')).data;
  while ((await lire(anne))?.length === 0) await new Promise((resoudre) => setTimeout(resoudre, 50));

  const roster = Object.keys(demande.data)
    .sort()
    .map((id) => [id, 20, 4, [2, 2, 0, 0, 0]]);
  expect(await lire(anne)).toEqual([
    {
      sig: JSON.stringify({ moteur: '2', capitales: [], niveau50: true, roster }),
      niveau50: true,
      presentoir: { ...(resultat as object), tache: tache!.id, forces: forces(demande) },
    },
  ]);
  expect(await lire(benoit)).toEqual([]);
  expect((await services.client().from('presentoir_resultats').select('sig')).data).toBeNull();
  expect((await table(anne).update({ sig: '' }).eq('niveau50', true)).error).not.toBeNull();
  expect(await courrierDe(anne.email)).toHaveLength(1);
});

test('guests, unknown jobs and floods are refused', async () => {
  const { jeton } = await services.joueur();
  expect(await appeler('/api/compose', demandeExemple(9))).toEqual({ error: expect.any(String) });
  expect(await appeler('/api/compose', { id: '' }, jeton)).toEqual({ error: 'unknown job' });
  const taches = await Promise.all(
    [18, 19, 20, 21].map((n) => appeler('/api/compose', demandeExemple(n), jeton)),
  );
  expect(taches.filter(({ id }) => id)).toHaveLength(3);
  // The same request again, because its answer was lost: the same job
  const encore = await appeler('/api/compose', demandeExemple(18), jeton);
  expect(taches.map(({ id }) => id)).toContain(encore.id);
  expect(await appeler('/api/compose', demandeExemple(3, { research: 'x'.repeat(2e5) }), jeton)).toEqual({
    error: expect.any(String),
  });
});

test('upgrade levers are answered at once', async () => {
  const { jeton } = await services.joueur();
  const fiche = demandeExemple(3);
  const { resultat } = await attendre(await appeler('/api/compose', fiche, jeton), jeton);
  const { picks } = resultat as { picks: unknown };
  const { gains } = await appeler('/api/compose', { ...fiche, leviers: true, picks }, jeton);
  expect(gains).toContainEqual({ kind: 'niveau', cle: 'vhagar', de: 20, a: 21, gain: expect.any(Number) });
});

test('the roster alone tells powers and troops, and tips come in the language asked for', async () => {
  const dragon = { owned: true, level: 30, stars: 2, habits: [1, 0, 0, 0, 0] };
  const lue = { power: 9000, powerAt: { level: 30, stars: 2, habits: [1, 0, 0, 0, 0] } };
  const data = {
    syrax: dragon,
    vhagar: { ...dragon, ...lue },
    caraxes: { ...dragon, ...lue, level: 31 },
    arrax: { ...dragon, owned: false },
    inconnu: dragon,
  };
  expect(await appeler('/api/power', { data })).toEqual({
    scores: { syrax: 3620, vhagar: 9000, caraxes: 3720 },
  });
  expect(await appeler('/api/siege-troupes', { data, research: { soin_army2: 3 } })).toEqual({
    troupes: { syrax: 7000, vhagar: 7000, caraxes: 7150 },
  });
  const titres = await Promise.all(
    ['fr', 'es', 'es-419', 'xx', 'en'].map(async (locale) => {
      const { tips } = await appeler('/api/tips', { locale });
      return (tips as { title: string }[])[0]?.title;
    }),
  );
  expect(titres).toEqual([
    'Regarde avant de frapper',
    'Mira antes de golpear',
    'Mira antes de golpear',
    'Look before you strike',
    'Look before you strike',
  ]);
});
