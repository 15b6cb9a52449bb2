import { TREES } from '@/data/recherche';
import { HTREES } from '@/data/reliques';
import { enregistrement, texte } from '../echange';
import { aSaHauteur, atteler, type Formation, noter } from './arene/joutes';
import { ARMEES_DE_DRAGON, TROUPES } from './combat/combattant';
import { ETOILES_MAX, HABITUDE_MAX, type Joueur, lireJoueur, NIVEAU_MAX } from './joueur';

/** One step up in the player's record. */
type Pas = {
  kind: 'niveau' | 'etoile' | 'habitude' | 'amelioration' | 'relique';
  /** The dragon, the research node or the heirloom node. */
  cle: string;
  /** The habit's number, from 1. */
  slot?: number;
  de: number;
  a: number;
};

/** What the step brings to the armies, as a fraction. */
export type Levier = Pas & { gain: number };

type Demande = Record<string, unknown>;
type Choisie = { ids: string[]; troop: (typeof TROUPES)[number] };

const ARMEES_MAX = 5;
/** Smaller gains would show as nothing. */
const GAIN_VISIBLE = 0.0005;

/** The armies that the app sends back, as far as the player can field them. */
function lireChoisies(picks: unknown, joueur: Joueur): Choisie[] {
  const siens = new Set(joueur.dragons.map(({ fiche }) => fiche.id));
  return (Array.isArray(picks) ? picks.slice(0, ARMEES_MAX) : []).flatMap((pick) => {
    const { ids, troop } = enregistrement(pick);
    const connus = Array.isArray(ids) ? [...new Set(ids.map(texte))].filter((id) => siens.has(id)) : [];
    const troupe = TROUPES.find((cle) => cle === troop);
    return connus.length === 3 && troupe ? [{ ids: connus, troop: troupe }] : [];
  });
}

/** The research that the player has come to: each branch opens tier by tier. */
const ouverte = ({ research }: Joueur) =>
  Object.values(TREES).flatMap((paliers) => {
    const atteint = paliers.findLastIndex(({ nodes }) => nodes.some(({ id }) => research.get(id)));
    return paliers.slice(0, atteint + 2).flatMap(({ nodes }) => nodes);
  });

/** Every next step for these dragons and for what helps them. */
function pasPossibles(joueur: Joueur, ids: ReadonlySet<string>): Pas[] {
  const { dragons, research, heirloom } = joueur;
  const monter = (kind: Pas['kind'], cle: string, de: number, max: number, slot?: number): Pas[] =>
    de < max ? [{ kind, cle, slot, de, a: de + 1 }] : [];
  return [
    ...dragons
      .filter(({ fiche }) => ids.has(fiche.id))
      .flatMap(({ fiche, actuel, stars, habits }) => [
        ...monter('niveau', fiche.id, actuel, NIVEAU_MAX),
        ...monter('etoile', fiche.id, stars, ETOILES_MAX),
        ...habits.flatMap((rang, i) => monter('habitude', fiche.id, rang, HABITUDE_MAX, i + 1)),
      ]),
    ...ouverte(joueur).flatMap(({ id, max }) => monter('amelioration', id, research.get(id) ?? 0, max)),
    ...[...heirloom].flatMap(([id, rang]) => monter('relique', id, rang, RANG_RELIQUE_MAX)),
  ];
}

const RANG_RELIQUE_MAX = HTREES[0]!.clusters[0]!.ampMax;

/** The troops that the player would read in the game once every dragon carries more. */
const relire = (data: Demande, enPlus: number) =>
  Object.fromEntries(
    Object.entries(data).map(([id, valeur]) => {
      const dragon = enregistrement(valeur);
      return [id, typeof dragon.troops === 'number' ? { ...dragon, troops: dragon.troops + enPlus } : dragon];
    }),
  );

/** The record with the step taken. */
function franchir(demande: Demande, { kind, cle, slot = 1, a }: Pas): Demande {
  const data = enregistrement(demande.data);
  if (kind === 'amelioration')
    return {
      ...demande,
      research: { ...enregistrement(demande.research), [cle]: a },
      data: relire(data, ARMEES_DE_DRAGON[cle] ?? 0),
    };
  if (kind === 'relique') {
    const heirloom = enregistrement(demande.heirloom);
    return {
      ...demande,
      heirloom: { ...heirloom, nodes: { ...enregistrement(heirloom.nodes), [cle]: a } },
    };
  }
  const dragon = enregistrement(data[cle]);
  const rangs = Array.isArray(dragon.habits) ? dragon.habits : [];
  const habits = Array.from({ length: 5 }, (_, i) => (i === slot - 1 ? a : rangs[i]));
  const change = { niveau: { level: a }, etoile: { stars: a }, habitude: { habits } }[kind];
  return { ...demande, data: { ...data, [cle]: { ...dragon, ...change } } };
}

/** The armies as the player's record now lets them fight. */
function former(demande: Demande, choisies: readonly Choisie[]) {
  const joueur = lireJoueur(demande);
  const ecurie = atteler(joueur);
  const place = (id: string) => joueur.dragons.findIndex(({ fiche }) => fiche.id === id);
  const formations = choisies.map(
    ({ ids: [a = '', b = '', c = ''], troop }): Formation => ({
      places: [place(a), place(b), place(c)],
      troupe: troop,
    }),
  );
  return { ecurie, formations };
}

/** Every step that helps the armies of a result, best first. */
export function mesurerLeviers(demande: Demande): { gains: Levier[] } {
  const joueur = lireJoueur(demande);
  const choisies = lireChoisies(demande.picks, joueur);
  if (choisies.length === 0) return { gains: [] };
  const { ecurie, formations } = former(demande, choisies);
  const adversaires = formations.map((formation) => aSaHauteur(ecurie, formation));
  const total = (autre: Demande) => {
    const { ecurie, formations } = former(autre, choisies);
    return formations.reduce(
      (somme, formation, i) => somme + noter(ecurie, formation, adversaires[i]).note,
      0,
    );
  };
  const avant = total(demande);
  const gains = pasPossibles(joueur, new Set(choisies.flatMap(({ ids }) => ids)))
    .map((pas) => ({ ...pas, gain: total(franchir(demande, pas)) / avant - 1 }))
    .filter(({ gain }) => gain >= GAIN_VISIBLE)
    .sort((a, b) => b.gain - a.gain);
  return { gains };
}
