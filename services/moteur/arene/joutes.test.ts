import { tirage } from '../tirage.jest';
import { idsDe, ouvrirArene } from './arene';
import { affiner, jouerTout, triosDe } from './joutes';
import { type ArmeeNotee, parNote } from './mesure';

test("the search finds a healer's best armies, as playing every formation does", () => {
  const arene = ouvrirArene(tirage(32).fiche(14));
  const siennes = (armees: ArmeeNotee[]) =>
    armees
      .filter((armee) => idsDe(arene, armee).includes('malachite'))
      .sort(parNote)
      .slice(0, 10)
      .map((armee) => [...idsDe(arene, armee), armee.troupe, armee.note]);
  const soigneur = arene.joueur.dragons.findIndex(({ fiche }) => fiche.id === 'malachite');
  const trios = triosDe(arene).filter((trio) => trio.includes(soigneur));
  expect(siennes(jouerTout(arene))).toEqual(siennes(trios.map((trio) => affiner(arene, trio))));
});
