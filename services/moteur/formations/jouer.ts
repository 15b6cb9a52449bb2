import { DRAGONS, type Rarete } from '@/data/dragons';
import { ETOILES_MAX, HABITUDE_MAX } from '@/data/limites';
import { METHODE } from '@/data/mesures';
import type { CodeTroupe } from '@/data/troupes';
import { type Arene, dragonsDe, idsDe, ouvrirArene } from '../arene/arene';
import { CODES } from '../arene/epreuves';
import { affiner, jouerTout, triosDe } from '../arene/joutes';
import { type ArmeeNotee, parNote } from '../arene/mesure';
import { choisir } from '../composition/modeles';
import { hasard } from '../hasard';

export type TrioJoue = { ids: string[]; troupe: CodeTroupe; note: number; etoiles: number[] };

const decrire = (arene: Arene, armee: ArmeeNotee): TrioJoue => ({
  ids: idsDe(arene, armee),
  troupe: CODES.get(armee.troupe)!,
  note: armee.note,
  etoiles: dragonsDe(arene, armee).map(({ stars }) => stars),
});

/** Every set of three dragons on equal terms, each in the best of its twenty-four formations; best first. */
export function jouerEtoiles(stars: number): TrioJoue[] {
  const egal = { owned: true, level: METHODE.level, stars, habits: Array(5).fill(METHODE.habits) };
  const arene = ouvrirArene({ data: Object.fromEntries(DRAGONS.map(({ id }) => [id, egal])) });
  const armees = triosDe(arene).map((trio) => affiner(arene, trio));
  return armees.sort(parNote).map((armee) => decrire(arene, armee));
}

/** Our guess at a roster: the rarer a dragon, the less often it is there (in percent), and the fewer its stars. */
const ROSTER: Record<Rarete, { chance: number; etoiles: number }> = {
  Legendary: { chance: 50, etoiles: 1 },
  Epic: { chance: 70, etoiles: 2 },
  Rare: { chance: 80, etoiles: 3 },
};

/** The five armies that the composer gives the sample roster of this number. */
export function composerExemple(numero: number): TrioJoue[] {
  const entier = hasard(1_000_003 * (numero + 1));
  const avance = entier(0, 4);
  const possedes = DRAGONS.filter(({ rarity }) => entier(1, 100) <= ROSTER[rarity].chance);
  const data = possedes.map(({ id, rarity }) => [
    id,
    {
      owned: true,
      level: 20 + 6 * avance + entier(0, 4),
      stars: Math.min(ETOILES_MAX, ROSTER[rarity].etoiles + avance + entier(0, 1)),
      habits: Array.from({ length: 5 }, () => Math.min(HABITUDE_MAX, entier(1, 1 + avance))),
    },
  ]);
  const arene = ouvrirArene({ data: Object.fromEntries(data) });
  const armees = choisir('brasier', jouerTout(arene), Math.min(5, Math.floor(possedes.length / 3)));
  return armees.map((armee) => decrire(arene, affiner(arene, armee.places)));
}
