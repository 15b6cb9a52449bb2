import { TROUPE_SITE } from '@/data/troupes';
import { lireFormation, ouvrirArene } from '../arene/arene';
import { affiner } from '../arene/joutes';
import { mesurer } from '../arene/mesure';
import { tirage } from '../tirage.jest';
import { presenter, type Rapport } from './rapport';

const decroissant = (valeurs: number[]) => valeurs.toSorted((a, b) => b - a);

describe.each([3, 8, 22])('the showcase of %i dragons', (dragons) => {
  const fiche = tirage(31).fiche(dragons);
  const arene = ouvrirArene(fiche);
  let rapport: Rapport;
  beforeAll(() => {
    rapport = presenter(fiche) as Rapport;
  });
  const variantes = () => rapport.cinq.meilleur.armees.flatMap((armee) => armee.variantes);
  const auMieux = () => [
    ...rapport.lots.flatMap(({ lot }) => lot.armees),
    ...rapport.partition,
    ...variantes().flatMap(({ kind, armee }) => (kind === 'dragon' ? [armee] : [])),
  ];

  test('shows each army in its best formation, with the figures of its fights', () => {
    for (const armee of auMieux()) {
      const formation = lireFormation(arene, armee.ids, TROUPE_SITE.get(armee.troop))!;
      const { note, gagnes, garde } = mesurer(arene, formation);
      expect(note).toBe(affiner(arene, formation.places).note);
      expect(armee.joueurs[1]).toMatchObject({ gagnes, garde: Math.round(100 * garde) / 100 });
    }
  });

  test('gives every dragon one place, and the combat armies stand in the whole roster', () => {
    const placees = rapport.partition.flatMap(({ ids }) => ids);
    expect(new Set(placees).size).toBe(dragons - (dragons % 3));
    expect(rapport.roster).toHaveLength(dragons);
    for (const { id, role } of rapport.roster) if (role === 'repos') expect(placees).not.toContain(id);
    for (const { variantes: _, ...armee } of rapport.cinq.meilleur.armees)
      expect(rapport.partition).toContainEqual(armee);
    const frappes = rapport.partition.map(({ frappe }) => frappe);
    expect(frappes).toEqual(decroissant(frappes));
  });

  test('offers variants that differ as they say, none better than its army', () => {
    for (const { ids, troop, frappe, variantes } of rapport.cinq.meilleur.armees)
      for (const { kind, entre, sort, armee } of variantes) {
        expect(armee.ids.toSorted()).toEqual(ids.map((id) => (id === sort ? entre : id)).sort());
        if (kind === 'troupe') expect(armee.troop).not.toBe(troop);
        expect(armee.frappe).toBeLessThanOrEqual(frappe);
      }
  });

  test('has no card that razes a higher tile than the farm knows', () => {
    const cartes = [...auMieux(), ...variantes().map(({ armee }) => armee)];
    const niveaux = cartes.flatMap(({ tuiles }) => tuiles.map(({ niveau }) => niveau));
    expect(rapport.farm.tuiles.at(-1)?.niveau ?? 0).toBeGreaterThanOrEqual(Math.max(0, ...niveaux));
    for (const { armees } of rapport.farm.tuiles) expect(armees[0]!.tuiles[0]!.rasee).toBe(1);
  });
});

test('the count of armies only rises, and ends at their number', () => {
  const faits: number[] = [];
  presenter(tirage(5).fiche(7), (fait) => faits.push(fait));
  expect(faits).toEqual(decroissant(faits).reverse());
  expect(faits.at(-1)).toBe(35);
});

test('two dragons make no showcase', () => {
  expect(presenter(tirage(5).fiche(2))).toEqual({ erreur: expect.any(String) });
});
