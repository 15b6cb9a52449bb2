import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

const TABLES =
  'ambassadeurs candidatures territoires changements alliances adhesions equipes plans commentaires signalements';
const contenu = () =>
  services.controler(
    'sql',
    `select ${TABLES.split(' ').map((nom) => `(select json_agg(t) from site.${nom} t) as ${nom}`)}`,
  );

test('each write is refused to all but those who have the right, and a refusal changes nothing', async () => {
  const inscrite = await joueurSur(services);
  const alliances = (qui: typeof inscrite, corps: object) =>
    demander(services, qui, '/api/serveurs/12/alliances', corps);
  await alliances(inscrite, { action: 'ajouter', tag: 'KRV' });
  const chef = await joueurSur(services, { alliance: 'KRV', enAttente: true });
  await alliances(inscrite, { action: 'valider', user: chef.id });
  const [sorti, parti, revenu] = [
    await joueurSur(services, { alliance: 'KRV' }),
    await joueurSur(services, { alliance: 'KRV' }),
    await joueurSur(services, { alliance: 'KRV' }),
  ];
  await alliances(sorti, { action: 'rejoindre', id: null });
  for (const compte of [parti, revenu]) await joueurSur(services, { compte, serveur: 13 });
  await joueurSur(services, { compte: revenu });
  const comptes = {
    inscrite,
    sorti,
    parti,
    revenu,
    chef,
    invite: null,
    faussaire: { jeton: `${chef.jeton.slice(0, -4)}AAAA` },
    // Ambassador and leader, but of another server
    etranger: await joueurSur(services, { serveur: 13, alliance: 'KRV', ambassadeur: true }),
    rival: await joueurSur(services, { alliance: 'NRD' }),
    candidat: await joueurSur(services, { alliance: 'KRV', enAttente: true }),
    membre: await joueurSur(services, { alliance: 'KRV' }),
    ambassadeur: await joueurSur(services, { ambassadeur: true }),
  };
  type Qui = keyof typeof comptes;
  const siens: Qui[] = ['chef', 'membre', 'revenu', 'ambassadeur'];
  const joueurs: Qui[] = ['rival', 'inscrite', 'sorti', 'candidat', ...siens];
  const inscrits: Qui[] = ['etranger', 'parti', ...joueurs];
  const refuse = await joueurSur(services, { alliance: 'KRV', enAttente: true });
  const plan = (await demander(services, chef, '/api/serveurs/12/plans', {})).d.id;
  await demander(services, comptes.membre, '/api/serveurs/12/commentaires', { body: 'Bonsoir' });
  const id = chef.alliance;
  const webhook = 'https://discord.com/api/webhooks/1/a';

  const cas: [string, object, Qui[]][] = [
    ['candidature', { serveur: 12, regne: 3 }, inscrits],
    ['12/territoire', { is: [1], faction: 'vale' }, ['ambassadeur']],
    ['12/carte-ok', {}, ['ambassadeur']],
    ['12/plans', {}, joueurs],
    ['12/plans', { copie: plan }, joueurs],
    ['13/plans', { copie: plan }, []],
    ['12/alliances', { action: 'ajouter', tag: 'NEUF' }, joueurs],
    ['12/alliances', { action: 'modifier', id, name: 'Corbeaux', joueurs: ['Ana'] }, siens],
    ['12/alliances', { action: 'modifier', id, joueurs: ['Ana', 'Bob'] }, joueurs],
    ['12/alliances', { action: 'modifier', id, joueurs: ['Bob'] }, siens],
    [
      '12/alliances',
      { action: 'modifier', id: comptes.rival.alliance, tag: 'NRD' },
      ['rival', 'ambassadeur'],
    ],
    ['13/alliances', { action: 'modifier', id, name: 'Volée' }, []],
    ['12/alliances', { action: 'modifier', id, webhook }, siens],
    ['12/alliances', { action: 'faction', id, faction: 'vale' }, siens],
    ['12/alliances', { action: 'refuser', user: refuse.id }, ['chef']],
    ['12/alliances', { action: 'valider', user: comptes.candidat.id }, ['chef']],
    ['12/alliances', { action: 'rejoindre', id }, joueurs],
    ['13/alliances', { action: 'rejoindre', id }, []],
    ['12/commentaires', { body: 'Bonjour' }, joueurs],
    ['12/commentaires', { action: 'signaler', id: 1 }, inscrits.filter((qui) => qui !== 'membre')],
    ['12/commentaires', { action: 'supprimer', id: 1 }, ['membre']],
  ];
  for (const [chemin, corps, permis] of cas) {
    const envoyer = async (qui: Qui) =>
      (await demander(services, comptes[qui], `/api/serveurs/${chemin}`, corps)).statut;
    const avant = await contenu();
    for (const qui of (Object.keys(comptes) as Qui[]).filter((nom) => !permis.includes(nom)))
      expect([chemin, corps, qui, String(await envoyer(qui))]).toEqual([
        chemin,
        corps,
        qui,
        expect.stringMatching(/^40[134]$/),
      ]);
    expect(await contenu()).toEqual(avant);
    // The same request of someone who may: the refusals weren't those of a malformed one
    if (permis[0]) expect([chemin, corps, (await envoyer(permis[0])) < 300]).toEqual([chemin, corps, true]);
  }
});
