import { designe } from './condense';
import { analyser, champs, type Objet, objet } from './lecture';
import { fusionner } from './perte';
import { changer, type DragonJoueur, type Fosse, fosseDe } from './player';
import { ecrireTexte, lireJson, lireTexte, signaler } from './store';

export const SAISON_ID = '2026-09-24';
/** From then on the game has put every dragon back to level 1, and emptied research and house. */
export const SAISON_DEBUT = '2026-09-24T14:00:00Z';
export const K_SAISON = 'df_saison_v1';

const DELAI_ANNULATION = 7 * 24 * 3600 * 1000;

const FOSSE = 'df_player_v1';
const RECHERCHE = 'df_research_v1';
const RELIQUES = 'df_heirloom_v1';
const REMIS = [FOSSE, RECHERCHE, RELIQUES];

/** Whether the player let the app follow the game's reset. */
export interface ChoixSaison {
  saison: string;
  choix: 'oui' | 'non';
  date: string;
  /** The texts of the records before the reset, by store key. */
  avant?: Record<string, string>;
}

export function lireSaison(): ChoixSaison | null {
  const choix = lireJson<unknown>(K_SAISON, null);
  return objet(choix) && choix.saison ? (choix as unknown as ChoixSaison) : null;
}

export function peutAnnuler(choix = lireSaison()): boolean {
  return (
    choix?.saison === SAISON_ID &&
    choix.choix === 'oui' &&
    objet(choix.avant) &&
    Date.now() - Date.parse(choix.date) < DELAI_ANNULATION
  );
}

const decision = (choix: 'oui' | 'non', avant?: Record<string, string>): [string, string] => [
  K_SAISON,
  JSON.stringify({ saison: SAISON_ID, choix, date: new Date().toISOString(), avant } satisfies ChoixSaison),
];

/**
 * Writes all of the texts or none. On a full store the way back goes through the same states, so that it
 * always has the room it needs.
 */
function ecrireTout(textes: [cle: string, texte: string][]): boolean {
  const avant: [string, string | null][] = [];
  for (const [cle, texte] of textes) {
    avant.unshift([cle, lireTexte(cle)]);
    if (ecrireTexte(cle, texte)) continue;
    for (const [ecrite, ancien] of avant) ecrireTexte(ecrite, ancien);
    return false;
  }
  return true;
}

/** What the game's reset makes of each dragon. */
const DRAGON_REMIS: Partial<DragonJoueur> = {
  level: 1,
  power: undefined,
  powerAt: undefined,
  troops: undefined,
};
const CHAMPS_REMIS = Object.keys(DRAGON_REMIS) as (keyof DragonJoueur)[];

/** What the game's reset leaves of a player's record. */
export function apresRemise(cle: string, record: unknown): unknown {
  if (cle === RECHERCHE) return { nodes: {} };
  if (cle === RELIQUES) return { ...champs(record), houseLevel: 0 };
  if (cle !== FOSSE) return record;
  let fosse = fosseDe(record);
  for (const [id, dragon] of Object.entries(fosse)) {
    if (!dragon?.owned) continue;
    fosse = changer(fosse, id, DRAGON_REMIS);
  }
  return fosse;
}

/** A pit with what the reset took from the dragons of `avant`, also from those that have gained a star since. */
function rendreNiveaux(ici: unknown, avant: Fosse): Fosse {
  let fosse = fosseDe(ici);
  for (const [id, ancien] of Object.entries(avant))
    if (fosse[id] && ancien && CHAMPS_REMIS.every((champ) => fosse[id]?.[champ] === DRAGON_REMIS[champ]))
      fosse = changer(fosse, id, Object.fromEntries(CHAMPS_REMIS.map((champ) => [champ, ancien[champ]])));
  return fosse;
}

/** Follows the game's reset in the player's records. The season stays undecided when the store is full. */
export function remiseSaison() {
  const avant = REMIS.flatMap((cle) => {
    const texte = lireTexte(cle);
    return texte === null ? [] : [[cle, texte]];
  });
  ecrireTout([
    // first, since nothing may change before its copy is safe
    decision('oui', Object.fromEntries(avant)),
    ...REMIS.map((cle): [string, string] => [cle, JSON.stringify(apresRemise(cle, lireJson(cle, {})))]),
  ]);
  signaler();
}

export function garderSaison() {
  ecrireTexte(...decision('non'));
}

/** Puts the records back as they were before the reset, but for what was typed in since. Tells whether it could. */
export function annulerRemise(): boolean {
  const choix = lireSaison();
  if (!choix?.avant || !peutAnnuler(choix)) return false;
  const avant = REMIS.flatMap((cle): [string, string][] => {
    const texte = choix.avant?.[cle];
    if (typeof texte !== 'string') return [];
    const record = analyser(texte) ?? {};
    const ici = lireTexte(cle) ?? '';
    // A dragon whose level was typed in since has no use for the troops that it had before
    const [remis, rendu] =
      cle === FOSSE
        ? [texte, JSON.stringify(rendreNiveaux(analyser(ici), fosseDe(record)))]
        : [JSON.stringify(apresRemise(cle, record)), ici];
    return [[cle, fusionner([remis], rendu, texte, true)?.texte ?? texte]];
  });
  // the decision first: without its copies there is room for the records
  if (!ecrireTout([decision('non'), ...avant])) return false;
  signaler();
  return true;
}

/** A record as two devices have it, and first the texts that they may have shared. */
type Versions = readonly [avants: string[], ici: string, autre: string];

export type Remise = {
  /** The side that alone has followed a season's reset since, or taken it back: its levels win. */
  gagnant: 'ici' | 'autre' | null;
  /** Whether the other side has. */
  recue: boolean;
  /** One of the player's records with all its versions as the reset leaves them, so that they compare. */
  suivre(cle: string, versions: Versions): Versions;
};

export const SANS_REMISE: Remise = { gagnant: null, recue: false, suivre: (_, versions) => versions };

/** What has become of the season on two devices, by the versions of its record. */
export function comparerRemises(...saison: readonly [avant?: string, ici?: string, autre?: string]): Remise {
  const [avant, ici, autre] = saison.map((texte = '') => champs(analyser(texte))) as [Objet, Objet, Objet];
  const remet = (choix: Objet, texte: string | undefined) =>
    !designe(saison[0], texte) &&
    (avant.choix === 'oui' && avant.saison === choix.saison) !== (choix.choix === 'oui');
  const [mienne, sienne] = [remet(ici, saison[1]), remet(autre, saison[2])];
  const suivi = [mienne ? ici : {}, sienne ? autre : {}].find(({ choix }) => choix === 'oui');

  function remettre(cle: string, texte: string) {
    const record = analyser(texte);
    return objet(record) ? JSON.stringify(apresRemise(cle, record)) : texte;
  }

  return {
    gagnant: mienne === sienne ? null : mienne ? 'ici' : 'autre',
    recue: sienne,
    suivre(cle, versions) {
      if (!suivi || !REMIS.includes(cle)) return versions;
      const [avants, ...cotes] = versions;
      const remis = avants.map((texte) => remettre(cle, texte));
      const suivre = (texte: string, { saison, choix }: Objet) => {
        if (saison !== suivi.saison) return remettre(cle, texte);
        if (choix === 'oui') return texte;
        // who has kept the levels keeps those that were typed in since
        return fusionner(avants, texte, remis[0] as string, true)?.texte ?? texte;
      };
      return [[...remis, ...avants], suivre(cotes[0], ici), suivre(cotes[1], autre)];
    },
  };
}
