import { somme } from '@/core/somme';
import { MESURES, METHODE } from '@/data/mesures';
import type { CodeTroupe } from '@/data/troupes';
import type { LigneCentre, LigneMesuree, LigneReelle, Releve } from '@/rating/formations/formes';
import { retenir } from '@/rating/formations/retenir';
import type { TrioJoue } from './jouer';

export const ETOILES = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** As many sample rosters as the table had players. */
export const ROSTERS = 178;
/** Fewer rosters than this make no habit. */
const MINIMUM = 3;

const cle = (ids: readonly string[]) => ids.toSorted().join(' ');
const cleArmee = (ids: readonly string[], troupe: CodeTroupe) => `${cle(ids)} ${troupe}`;

/** What the measured table holds: each dragon's best trio, and one more. */
const TRIOS_DE_LA_TABLE = new Map(
  [
    ...MESURES.map(({ bestTrio, bestTroop, best }) => ({ ids: bestTrio, troupe: bestTroop, score: best })),
    { ids: ['vermithor', 'moondancer', 'malachite'], troupe: 'Shield' as const, score: 14.2346 },
  ].map((trio) => [cle(trio.ids), trio]),
);
const JOUEURS_DE_LA_TABLE = new Map([
  ['kalspire malachite vermithor Shield', 0],
  ['malachite moondancer vermithor Shield', 5],
  ['daemoros syrax zivern Range', 19],
]);
const PREMIERE_ARMEE: LigneReelle = ['syrax zivern daemoros', 'Range', 19, [2, 4, 4], 'table'];
const PREMIER_CENTRE: LigneCentre = ['vhagar', 103, 'table'];

/** What turns the engine's notes into the table's scores: the dragons' best trios then weigh the same in both. */
const echelleDe = (trios: readonly TrioJoue[]) =>
  somme(MESURES.map(({ best }) => best)) /
  somme(MESURES.map(({ id }) => trios.find(({ ids }) => ids.includes(id))!.note));

const PAS = 0.0001;
const MEILLEURS = new Map(MESURES.map(({ id, best }) => [id, best]));

type Trio = { ids: readonly string[]; troupe: CodeTroupe; score: number };

/**
 * The table's trios stand as they are, and no other may pass the one that it names as a dragon's best. Those
 * held under the same score keep their order, a step apart.
 */
function sousLaTable(trios: readonly Trio[]): Trio[] {
  const retenus = new Map<number, number>();
  const ranges = trios.map((trio) => {
    const connu = TRIOS_DE_LA_TABLE.get(cle(trio.ids));
    if (connu) return connu;
    const plafond = Math.min(...trio.ids.map((id) => MEILLEURS.get(id) ?? Infinity));
    const score = Math.min(trio.score, (retenus.get(plafond) ?? plafond) - PAS);
    retenus.set(plafond, score);
    return { ...trio, score };
  });
  return ranges.sort((a, b) => b.score - a.score);
}

/** The groups of a list by a key, largest first. */
const grouper = <T>(liste: readonly T[], par: (element: T) => string) =>
  [...Map.groupBy(liste, par).values()].sort((a, b) => b.length - a.length);

function releverArmees(armees: readonly TrioJoue[]): LigneReelle[] {
  const [ids, troupe, plafond] = PREMIERE_ARMEE;
  const notres = grouper(armees, (armee) => cleArmee(armee.ids, armee.troupe))
    .filter((memes) => memes.length >= MINIMUM)
    .filter(([armee]) => cleArmee(armee!.ids, armee!.troupe) !== cleArmee(ids.split(' '), troupe))
    .map((memes): LigneReelle => {
      const courante = grouper(memes, (armee) => armee.ids.join())[0]![0]!;
      const mediane = (id: string) =>
        memes.map((armee) => armee.etoiles[armee.ids.indexOf(id)]!).sort((a, b) => a - b)[memes.length >> 1]!;
      const joueurs = Math.min(memes.length, plafond);
      return [courante.ids.join(' '), courante.troupe, joueurs, courante.ids.map(mediane), 'moteur'];
    });
  return [PREMIERE_ARMEE, ...notres];
}

function releverCentres(armees: readonly TrioJoue[]): LigneCentre[] {
  const [premier, plafond] = PREMIER_CENTRE;
  const centres = armees.map(({ ids }) => ids[1]!).filter((id) => id !== premier);
  const notres = grouper(centres, (id) => id).map(
    (memes): LigneCentre => [memes[0]!, Math.min(memes.length, plafond), 'moteur'],
  );
  return [PREMIER_CENTRE, ...notres].slice(0, 8);
}

/** The rows that the app reads, in their order. */
function utiles<L extends LigneMesuree | LigneReelle>(lignes: readonly L[]): L[] {
  const trios = lignes.map((ligne) => ({ ids: ligne[0].split(' '), troupe: ligne[1], ligne }));
  const { top, parTroupe, parDragon } = retenir(trios);
  const lus = new Set([...top, ...Object.values(parTroupe).flat(), ...Object.values(parDragon)]);
  return trios.filter((trio) => lus.has(trio)).map(({ ligne }) => ligne);
}

/** Joins the table to what was played: every trio by star level, best first, and the sample rosters' armies. */
export function relever(parEtoiles: ReadonlyMap<number, TrioJoue[]>, armees: readonly TrioJoue[]): Releve {
  const echelle = echelleDe(parEtoiles.get(METHODE.stars)!);
  const reelles = releverArmees(armees);
  const joueurs = new Map([
    ...reelles.map(([ids, troupe, combien]) => [cleArmee(ids.split(' '), troupe), combien] as const),
    ...JOUEURS_DE_LA_TABLE,
  ]);
  const table = new Set<Trio>(TRIOS_DE_LA_TABLE.values());
  const blocs = [...parEtoiles].map(([etoiles, joues]) => {
    const trios = joues.map(({ ids, troupe, note }) => ({ ids, troupe, score: note * echelle }));
    const lignes = (etoiles === METHODE.stars ? sousLaTable(trios) : trios).map(
      (trio): LigneMesuree => [
        trio.ids.join(' '),
        trio.troupe,
        Number(trio.score.toFixed(4)),
        joueurs.get(cleArmee(trio.ids, trio.troupe)) ?? 0,
        table.has(trio) ? 'table' : 'moteur',
      ],
    );
    return [etoiles, utiles(lignes)] as const;
  });
  return { etoiles: Object.fromEntries(blocs), armees: utiles(reelles), centres: releverCentres(armees) };
}
