import { analyser, champs, objets } from './lecture';
import {
  aUneBase,
  estInedit,
  lireCedees,
  oublierCedees,
  ranger,
  type SYNC_KEYS,
  saisieInedite,
  type Textes,
} from './registre';
import { apresRemise } from './saison';
import { type Synchro, synchro } from './synchro';
import { creerLigne, creerMagasin, souffler } from './synchro.jest';

// A player's phones and one cloud row, driven by chance: edits, changes of mind, saves, checks, pulls, restarts,
// sign-outs, calls that are refused, slow, or whose answers are lost. The player takes a record up on another
// phone only when that one, the cloud and every call under way hold it as they left it. So there is no conflict
// to excuse a loss: the phone that has a record in hand must always show its last text, and in the end every
// phone and the cloud must. The same holds for each entry of a record that has some, whoever edits the others.
//
// Players who don't wait for that make rivals: then any of them may survive, but the phone of each unsaved text
// that gives way must say so, and only then.

type Cle = (typeof SYNC_KEYS)[number];

/** What can be edited by itself: a record, or an entry of one. */
type Place = {
  cle: Cle;
  lire(record: string | null | undefined): string | undefined;
  /** The record with another text there. */
  ecrire(record: string | null, texte: string): string;
};

const entier = (cle: Cle): Place => ({
  cle,
  lire: (record) => record ?? undefined,
  ecrire: (_, texte) => texte,
});

/** Holds its text twice: an entry is taken whole. */
const entree = (texte: string) => ({ level: texte, stars: texte });
function lireEntree(valeur: unknown): string | undefined {
  const { level, stars } = champs(valeur);
  return level === stars ? (level as string | undefined) : 'torn';
}

const lireFosse = (record?: string | null) => champs(analyser(record ?? ''));
const dragon = (id: string): Place => ({
  cle: 'df_player_v1',
  lire: (record) => lireEntree(lireFosse(record)[id]),
  ecrire: (record, texte) => JSON.stringify({ ...lireFosse(record), [id]: entree(texte) }),
});

const lireArmees = (record?: string | null) => objets(analyser(record ?? ''), (item) => item);
const armee = (nom: string): Place => ({
  cle: 'df_composeur_sauvegardes_v1',
  lire: (record) => lireEntree(lireArmees(record).find(({ cle }) => cle === nom)),
  ecrire: (record, texte) =>
    JSON.stringify([{ cle: nom, ...entree(texte) }, ...lireArmees(record).filter(({ cle }) => cle !== nom)]),
});

const PLACES = [
  entier('df_armees_v1'),
  entier('df_heirloom_v1'),
  ...['a', 'b', 'c'].flatMap((nom) => [dragon(nom), armee(nom)]),
];
const CLES = [...new Set(PLACES.map(({ cle }) => cle))];

function hasard(graine: number) {
  let a = graine >>> 0;
  return () => {
    a = (a + 0x6d2b79f5) >>> 0;
    let t = a;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

type Appel = {
  servir(): unknown;
  finir(reponse: unknown): void;
  textes?: Textes;
  servi?: { reponse: unknown };
};

/** The texts that a call carries, up to the cloud or back from it. */
const portes = ({ textes, servi }: Appel): Textes | [] =>
  textes ?? (servi?.reponse as { data?: Textes } | null | undefined)?.data ?? [];

async function jouer(graine: number, telephones: number, rivaux = false) {
  const r = hasard(graine);
  const choisir = <T>(liste: readonly T[]) => liste[Math.floor(r() * liste.length)] as T;
  const ligne = creerLigne();
  let heure = 1_700_000_000_000;
  let fautes = true;
  /** Uploads that their phone has given up on, and that may still arrive. */
  const egares: Appel[] = [];
  /** Per place, the phone that has it in hand, the texts it has had there and the last one. */
  const enMain = new Map<Place, { magasin: object; passes: string[]; texte: string }>();
  const bilan = { ecarts: [] as string[], edits: 0, retours: 0, relais: 0, cessions: 0 };
  /** Every text that the cloud has held. */
  const arrives = new Set<string | undefined>();

  function telephone() {
    const magasin = creerMagasin();
    const decalage = Math.floor((r() - 0.5) * 40_000);
    const appels: Appel[] = [];
    let session: Synchro | null = null;
    const nuage = ligne.par(
      (servir, textes) =>
        new Promise((ok, ko) => {
          const finir = (reponse: unknown) =>
            reponse === undefined ? ko(new Error()) : ok(reponse as never);
          appels.push({ servir, finir, textes });
        }),
    );
    const faire = (quoi: 'enregistrer' | 'verifier' | 'tirer' | 'fusionner') =>
      void session?.[quoi]().catch(() => {});
    return {
      magasin,
      appels,
      /** What was typed in here, until it is saved. */
      saisies: new Map<Place, string>(),
      faire,
      revenir() {
        session?.revenir();
        faire('verifier');
      },
      ouvert: () => session !== null,
      ouvrir() {
        session = synchro('u', nuage, magasin, () => heure + decalage);
        faire('fusionner');
      },
      tuer() {
        session?.terminer();
        session = null;
        egares.push(...appels.splice(0).filter(({ textes, servi }) => textes && !servi));
      },
      /** A call reaches the cloud, or its answer comes back; either can fail. */
      avancer() {
        const appel = choisir(appels);
        const rate = fautes && r() < (appel.textes ? 0.3 : 0.08);
        if (!appel.servi && !rate) {
          appel.servi = { reponse: appel.servir() };
          return;
        }
        appels.splice(appels.indexOf(appel), 1);
        if (appel.textes && !appel.servi && r() < 0.5) egares.push(appel);
        appel.finir(rate ? undefined : appel.servi?.reponse);
      },
      sortir() {
        const finie = session;
        const fin = () => {
          if (session !== finie) return;
          finie?.terminer();
          ranger('u', magasin);
          session = null;
        };
        if (r() < 0.3) fin();
        else finie?.enregistrer().then(fin, fin);
      },
    };
  }
  const tous = Array.from({ length: telephones }, telephone);

  function editer({ magasin, saisies }: (typeof tous)[number]) {
    // the input screens wait for the account's first reading
    if (!aUneBase(magasin)) return;
    const place = choisir(PLACES);
    const { cle } = place;
    const ecrire = (texte: string) => magasin.ecrire(cle, place.ecrire(magasin.lire(cle), texte));
    if (rivaux) {
      const texte = `text ${bilan.edits++}`.padEnd(r() * 60, '.');
      saisies.set(place, texte);
      ecrire(texte);
      return;
    }
    const main = enMain.get(place);
    if (main && main.magasin !== magasin) {
      const enRoute = [...egares, ...tous.flatMap(({ appels }) => appels)].flatMap(portes);
      const copies = [magasin.lire(cle), ...[ligne.textes(), ...enRoute].map((textes) => textes[cle])];
      if (copies.some((record) => place.lire(record) !== main.texte)) return;
      main.passes = [main.texte];
      bilan.relais++;
    }
    const passes = main?.passes ?? [];
    const retour = passes.length > 1 && r() < 0.4;
    // some are long enough to be condensed
    const texte = retour ? choisir(passes.slice(-3)) : `text ${bilan.edits}`.padEnd(r() * 60, '.');
    enMain.set(place, { magasin, passes: [...passes, texte], texte });
    ecrire(texte);
    bilan[retour ? 'retours' : 'edits']++;
  }

  function comparer(ou: string, place: Place, record: string | null | undefined) {
    const [texte, voulu] = [place.lire(record), enMain.get(place)?.texte];
    if (texte !== voulu) bilan.ecarts.push(`${ou}: ${place.cle} says ${texte}, not ${voulu}`);
  }

  function surveiller({ magasin, saisies }: (typeof tous)[number], pas: number) {
    for (const place of PLACES) arrives.add(place.lire(ligne.textes()[place.cle]));
    // a session that has ended keeps its texts aside
    if (!aUneBase(magasin)) return;
    const dites = new Set(lireCedees('u', magasin).split(',').filter(Boolean));
    const perdues = new Set<string>();
    oublierCedees('u', magasin);
    bilan.cessions += dites.size;
    for (const [place, texte] of saisies) {
      const { cle } = place;
      const perdue = place.lire(magasin.lire(cle)) !== texte;
      if (perdue || !estInedit(cle, magasin)) saisies.delete(place);
      if (!perdue) continue;
      perdues.add(cle);
      if (!dites.has(cle) && !arrives.has(texte))
        bilan.ecarts.push(`step ${pas}: ${cle} lost ${texte} in silence`);
    }
    for (const cle of dites) if (!perdues.has(cle)) bilan.ecarts.push(`step ${pas}: ${cle} has lost nothing`);
  }

  for (let pas = 0; pas < 400 && !bilan.ecarts.length; pas++) {
    heure += 1 + Math.floor(r() * (r() < 0.15 ? 40_000 : 800));
    const t = choisir(tous);
    const x = r();
    if (egares.length && r() < 0.15) egares.shift()?.servir();
    else if (!t.ouvert()) t.ouvrir();
    else if (t.appels.length && r() < 0.8) t.avancer();
    else if (x < 0.4) editer(t);
    else if (x < 0.65) t.faire('enregistrer');
    else if (x < 0.75) t.faire('verifier');
    else if (x < 0.8) t.revenir();
    else if (x < 0.9) t.faire('tirer');
    else if (x < 0.97) t.tuer();
    else t.sortir();
    await souffler();
    if (rivaux) surveiller(t, pas);
    for (const [place, { magasin }] of enMain)
      if (magasin === t.magasin && aUneBase(t.magasin))
        comparer(`step ${pas}`, place, t.magasin.lire(place.cle));
  }

  fautes = false;
  const finir = async ({ appels, avancer }: (typeof tous)[number]) => {
    for (await souffler(); appels.length; await souffler()) avancer();
    for (const { servir } of egares.splice(0)) servir();
  };
  for (const t of [...tous, ...tous]) {
    heure += 1000;
    t.tuer();
    t.ouvrir();
    await finir(t);
  }
  const auteur = choisir(tous);
  editer(auteur);
  auteur.faire('enregistrer');
  await finir(auteur);
  // a result that nobody saves keeps no phone from following the others, nor does a clock
  for (const t of tous) {
    t.magasin.ecrire('df_presentoir_v2', 'unsaved');
    t.faire('verifier');
    await finir(t);
  }
  for (const place of enMain.keys()) comparer('cloud', place, ligne.textes()[place.cle]);
  for (const cle of CLES)
    for (const { magasin } of tous)
      if ((magasin.lire(cle) ?? undefined) !== ligne.textes()[cle])
        bilan.ecarts.push(
          `end: ${cle} is ${magasin.lire(cle)} on a phone, ${ligne.textes()[cle]} in the cloud`,
        );
  if (tous.some(({ magasin }) => saisieInedite(magasin)))
    bilan.ecarts.push('end: something is still unsaved');
  return bilan;
}

test.each([1, 2, 3])('whatever happens to %i phone(s), the last text ends everywhere', async (telephones) => {
  const total = { retours: 0, relais: 0 };
  for (let graine = 1; graine <= Number(process.env.GRAINES ?? 250); graine++) {
    const { ecarts, retours, relais } = await jouer(graine, telephones);
    expect({ graine, ecarts }).toEqual({ graine, ecarts: [] });
    total.retours += retours;
    total.relais += relais;
  }
  expect(total.retours).toBeGreaterThan(500);
  if (telephones > 1) expect(total.relais).toBeGreaterThan(500);
});

test.each([2, 3])(
  'of the rivals that %i phones make, those that give way are told of',
  async (telephones) => {
    let cessions = 0;
    for (let graine = 1; graine <= Number(process.env.GRAINES ?? 250); graine++) {
      const bilan = await jouer(graine, telephones, true);
      expect({ graine, ecarts: bilan.ecarts }).toEqual({ graine, ecarts: [] });
      cessions += bilan.cessions;
    }
    expect(cessions).toBeGreaterThan(500);
  },
);

// Each phone raises dragons of its own, and some follow the season's reset, each when it likes. What a dragon was
// given stays; its level does when its phone knew of a reset by then, whoever's it was.
async function remettre(graine: number, telephones: number) {
  const r = hasard(graine);
  const choisir = <T>(liste: readonly T[]) => liste[Math.floor(r() * liste.length)] as T;
  const ligne = creerLigne();
  let heure = 1_700_000_000_000;
  let fautes = false;
  const egares: (() => unknown)[] = [];
  const voulus: Record<string, { level: number; stars: number; remis: boolean }> = {};

  const tous = Array.from({ length: telephones }, (_, n) => {
    const magasin = creerMagasin();
    const nuage = ligne.par(async (servir, textes) => {
      const sort = fautes ? r() : 1;
      if (sort < 0.2 && textes) egares.push(servir);
      const reponse = sort < 0.2 ? undefined : servir();
      if (sort < 0.4) throw new Error('offline');
      return reponse as never;
    });
    const ouvrir = () => synchro('u', nuage, magasin, () => heure);
    let session = ouvrir();
    const remis = () => magasin.lire('df_saison_v1') !== null;
    return {
      magasin,
      async relancer() {
        session.terminer();
        session = ouvrir();
        await session.fusionner();
      },
      async faire(quoi: 'enregistrer' | 'verifier' | 'tirer' | 'revenir') {
        await session[quoi]();
      },
      monter(stars: number) {
        const id = `${n}${choisir(['a', 'b'])}`;
        const dragon = { owned: true, level: stars + 1, stars };
        voulus[id] = { level: dragon.level, stars, remis: remis() };
        magasin.ecrire(
          'df_player_v1',
          JSON.stringify({ ...lireFosse(magasin.lire('df_player_v1')), [id]: dragon }),
        );
      },
      remettre() {
        if (remis()) return;
        for (const [id, voulu] of Object.entries(voulus)) if (id.startsWith(`${n}`)) voulu.remis = false;
        magasin.ecrire('df_saison_v1', '{"saison":"2026","choix":"oui"}');
        const fosse = apresRemise('df_player_v1', lireFosse(magasin.lire('df_player_v1')));
        magasin.ecrire('df_player_v1', JSON.stringify(fosse));
      },
    };
  });

  for (const t of tous) await t.relancer();
  fautes = true;
  for (let pas = 1; pas < 80; pas++) {
    heure += 1 + Math.floor(r() * 40_000);
    const t = choisir(tous);
    const x = r();
    if (egares.length && r() < 0.2) egares.shift()?.();
    if (x < 0.4) t.monter(pas);
    else if (x < 0.45) t.remettre();
    else if (x < 0.55) await t.relancer().catch(() => {});
    else await t.faire(choisir(['enregistrer', 'verifier', 'tirer', 'revenir'])).catch(() => {});
  }
  fautes = false;
  for (const servir of egares) servir();
  for (const t of [...tous, ...tous]) {
    heure += 1000;
    await t.relancer();
  }
  const remise = ligne.textes().df_saison_v1 !== undefined;
  const fin = Object.entries(voulus).map(([id, { level, stars, remis }]) => [
    id,
    { owned: true, level: remise && !remis ? 1 : level, stars },
  ]);
  return {
    voulu: Object.fromEntries(fin),
    tous: tous.map(({ magasin }) => lireFosse(magasin.lire('df_player_v1'))),
  };
}

test.each([2, 3])(
  "a season's reset on any of %i phones takes the old levels, and only those",
  async (telephones) => {
    for (let graine = 1; graine <= Number(process.env.GRAINES ?? 250); graine++) {
      const { voulu, tous } = await remettre(graine, telephones);
      expect({ graine, tous }).toEqual({ graine, tous: tous.map(() => voulu) });
    }
  },
);
