import { HABITUDE_MAX } from '@/data/limites';
import {
  type Cible,
  DUREE,
  ETATS,
  GROUPES,
  STATS,
  TOUTES,
  TYPES,
  type TypeDegats,
  type Volet,
} from './volets';

/*
 * A player's advice takes more than half a million fights. So what a dragon does is worked out once, round by
 * round and with its chances at their mean, into steps that hold nothing but numbers.
 */

/** What stands on a dragon in a round: its modifiers, then how likely it is to be in each state that is read. */
export const CANAUX: readonly string[] = [
  ...STATS,
  'inflige',
  ...TYPES.map((type) => `inflige.${type}`),
  'subi',
  ...TYPES.map((type) => `subi.${type}`),
  'soins',
  'renvoi',
  ...['bleed', 'burn', 'panic', 'vulnerable', 'control', 'firststrike', 'champion'],
  // By the seat of who taunts it
  ...['taunt', 'taunt.centre', 'taunt.droit'],
];

/** The targets that the fight finds as it goes. An army's `GROUPES` follow them. */
export const VISEES: readonly Cible[] = [
  'soi',
  'allies',
  'allie.faible',
  'ligne',
  'voisin',
  'ennemis',
  'ennemi.fort',
  'ennemi.faible',
  'ennemi.rapide',
  ...GROUPES.map((groupe) => `allie.${groupe}` as const),
];
/** Targets that may change while nobody retreats. */
const MOUVANTES: readonly Cible[] = ['allie.faible', 'ennemi.faible', 'ennemi.rapide'];

export const GENRES = ['modif', 'purge', 'coup', 'attaque', 'usure', 'soin', 'releve'] as const;
export const CHEZ = ['cible', 'soi', 'ennemis'] as const;

/** A part of an ability in one round. */
export type Pas = {
  /** Places in `GENRES`, in `CANAUX` (in `TYPES` for a blow) and in `VISEES`. */
  genre: number;
  canal: number;
  visee: number;
  cibles: number;
  valeur: number;
  /** Its condition: a place in `CANAUX` or -1, a place in `CHEZ`, and the two multipliers. */
  si: number;
  chez: number;
  avec: number;
  sans: number;
  /** The share of its troops under which the dragon must be; 0 for any. */
  sous: number;
};

export type Programme = {
  /** What stands through the whole fight, as long as the dragon does. */
  permanents: Pas[];
  /** By round: what stands in it, what depends on those, and what the dragon does in its turn. */
  effets: Pas[][];
  suites: Pas[][];
  actions: Pas[][];
};

/** What a dragon's parts are read with. */
export type Porteur = {
  habits: readonly number[];
  /** The kind of its basic attack, and the one that it is better at of physical and tactical. */
  type: TypeDegats;
  meilleur: TypeDegats;
};

/** Something that a part does, and how much of it in each round. */
type Trace = { genre: (typeof GENRES)[number]; canal: number; valeurs: number[] };

/** How likely it is, round by round, that what falls in these rounds stands; stacks count as many times. */
function presence(manches: readonly number[], chance: number, duree: number, charges?: number) {
  return TOUTES.map((manche) => {
    const passees = manches.filter((autre) => autre <= manche);
    if (charges) return Math.min(charges, chance * passees.length);
    return 1 - (1 - chance) ** passees.filter((autre) => autre > manche - duree).length;
  });
}

const fois = (valeurs: readonly number[], facteur: number) => valeurs.map((valeur) => valeur * facteur);

function tracer(volet: Volet, { habits, type, meilleur }: Porteur, renfort: number): Trace[] {
  const { manches, selon } = volet;
  const auRang = (depart: number) => {
    const rang = selon ? Math.max(habits[selon.habitude]! - 1, 0) : 0;
    return depart + (((selon?.max ?? depart) - depart) * rang) / (HABITUDE_MAX - 1);
  };
  const chance = volet.genre === 'coup' ? (volet.chance ?? 1) : auRang(volet.chance ?? 1);
  const tombe = fois(presence(manches, chance, 1), renfort);
  switch (volet.genre) {
    case 'coup': {
      const { force, montee } = volet;
      const avance = (manche: number) =>
        montee
          ? (montee.force - force) * Math.min(1, (manche - manches[0]!) / (montee.manche - manches[0]!))
          : 0;
      const valeurs = tombe.map((part, i) => part * (volet.fois ?? 1) * (auRang(force) + avance(i + 1)));
      return [
        { genre: 'coup', canal: TYPES.indexOf(volet.type === 'meilleur' ? meilleur : volet.type), valeurs },
      ];
    }
    case 'attaque':
      return [{ genre: 'attaque', canal: TYPES.indexOf(type), valeurs: tombe }];
    case 'soin':
      return [{ genre: volet.pertes ? 'releve' : 'soin', canal: 0, valeurs: fois(tombe, volet.force) }];
    case 'purge':
      return [{ genre: 'purge', canal: 0, valeurs: presence(manches, chance, 1) }];
    case 'modif': {
      const tenu = presence(manches, chance, volet.duree ?? DUREE, volet.charges);
      return [
        { genre: 'modif', canal: CANAUX.indexOf(volet.quoi), valeurs: fois(tenu, volet.valeur * renfort) },
      ];
    }
    case 'etat': {
      const { modifie, ronge, duree = DUREE } = ETATS[volet.etat];
      const tenu = presence(manches, chance, volet.duree ?? duree);
      const traces: Trace[] = [];
      if (CANAUX.includes(volet.etat))
        traces.push({ genre: 'modif', canal: CANAUX.indexOf(volet.etat), valeurs: tenu });
      if (modifie) {
        const valeurs = fois(tenu, (volet.valeur ?? modifie[1]) * renfort);
        traces.push({ genre: 'modif', canal: CANAUX.indexOf(modifie[0]), valeurs });
      }
      if (ronge)
        traces.push({
          genre: 'usure',
          canal: TYPES.indexOf(ronge[0]),
          valeurs: fois(tenu, ronge[1] * renfort),
        });
      return traces;
    }
  }
}

const memeChose = (a: Pas, b: Pas) =>
  a.genre === b.genre &&
  a.canal === b.canal &&
  a.visee === b.visee &&
  a.cibles === b.cibles &&
  a.sous === b.sous &&
  a.si < 0 &&
  b.si < 0;

function inscrire(liste: Pas[], pas: Pas) {
  const pareil = liste.find((autre) => memeChose(autre, pas));
  if (pareil) pareil.valeur += pas.valeur;
  else liste.push(pas);
}

export const programmeVide = (): Programme => ({
  permanents: [],
  effets: TOUTES.map(() => []),
  suites: TOUTES.map(() => []),
  actions: TOUTES.map(() => []),
});

/** Adds parts to a dragon's programme, `renfort` times as strong as they are written. */
export function programmer(programme: Programme, volets: readonly Volet[], porteur: Porteur, renfort = 1) {
  for (const volet of volets) {
    const { sur = 'ligne', cibles = 1, sous = 0, si } = volet;
    for (const { genre, canal, valeurs } of tracer(volet, porteur, renfort)) {
      const pas = (valeur: number): Pas => ({
        genre: GENRES.indexOf(genre),
        canal,
        visee: VISEES.indexOf(sur),
        cibles,
        valeur,
        si: si ? CANAUX.indexOf(si.etat) : -1,
        chez: CHEZ.indexOf(si?.chez ?? 'cible'),
        avec: si?.avec ?? 1,
        sans: si?.sans ?? 1,
        sous,
      });
      const simple = genre === 'modif' && !si;
      if (simple && !sous && !MOUVANTES.includes(sur) && valeurs.every((valeur) => valeur === valeurs[0])) {
        inscrire(programme.permanents, pas(valeurs[0]!));
        continue;
      }
      const apres = genre === 'modif' || genre === 'purge' ? programme.suites : programme.actions;
      for (const [manche, valeur] of valeurs.entries())
        if (valeur !== 0) inscrire((simple ? programme.effets : apres)[manche]!, pas(valeur));
    }
  }
  return programme;
}
