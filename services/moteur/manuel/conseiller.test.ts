import {
  type AideAssistant,
  type Cases,
  type EvaluationArmee,
  lireHabitudes,
} from '@/composer/manuel/protocole';
import { CODES_TROUPE } from '@/data/troupes';
import { demandeExemple } from '../../essais/exemple';
import { tirage } from '../tirage.jest';
import { conseiller } from './conseiller';
import { fiches } from './fiches';

const joueur = demandeExemple(7, { troupe: 'Range' });
const [a, b, c, exclu] = Object.keys(joueur.data) as [string, string, string, string];
const armee: Cases = { left: a, vanguard: b, right: c };

const ajuster = (plus: object) =>
  (conseiller({ ...joueur, action: 'ajuster', armee, ...plus }) as EvaluationArmee).ajustement;

test('a swap, a placement and a troop give what they promise once applied', () => {
  const faible = { data: { ...joueur.data, [c]: { owned: true, level: 3, stars: 1 } }, exclus: [exclu] };
  const { mesure, echanges, variantes, troupes } = ajuster(faible);
  expect(echanges.length).toBeGreaterThan(0);
  expect(echanges.map(({ entre }) => entre)).not.toContain(exclu);
  for (const { dFrappe, dTenue, ...change } of [
    ...echanges.map((echange) => ({ ...echange, armee: { ...armee, [echange.case]: echange.entre } })),
    ...variantes,
    ...troupes.map((ligne) => ({ ...ligne, troupe: ligne.troop })),
  ]) {
    const apres = ajuster({ ...faible, ...change }).mesure;
    expect(apres.frappe / mesure.frappe - 1).toBeCloseTo(dFrappe, 9);
    expect(apres.garde - mesure.garde).toBeCloseTo(dTenue, 9);
  }
});

test('an army kills at least half of every one that it beats', () => {
  const { entier, fiche } = tirage(5);
  for (let i = 0; i < 12; i++) {
    const joueur = fiche(3);
    const [left, vanguard, right] = Object.keys(joueur.data) as [string, string, string];
    const troupe = CODES_TROUPE[entier(0, 3)];
    const { mesure } = ajuster({ ...joueur, armee: { left, vanguard, right }, troupe });
    expect(mesure.tient).toBeGreaterThanOrEqual(mesure.duels);
  }
});

test('a partner and a pair are shown with the figures of the army that they make', () => {
  const seul = { left: null, vanguard: b, right: null };
  const { assistant } = conseiller({
    ...joueur,
    action: 'assister',
    armee: seul,
    suivis: [b],
    exclus: [exclu],
  }) as { assistant: AideAssistant };
  expect(assistant.partenaires).toHaveLength(5);
  for (const { id, case: place, complete, frappe } of assistant.partenaires)
    expect(
      ajuster({ armee: { left: complete[0], vanguard: b, right: complete[0], [place]: id } }).mesure.frappe,
    ).toBe(frappe);
  const duo = assistant.duos[0]!;
  expect(ajuster({ armee: { ...seul, ...duo.ids } }).mesure.note).toBe(duo.note);
});

const assister = (plus: object) =>
  (
    conseiller({ ...joueur, action: 'assister', armee: { vanguard: b }, suivis: [b], ...plus }) as {
      assistant: AideAssistant;
    }
  ).assistant;

test.each([{ vanguard: b }, { left: a, vanguard: b }])(
  'gains for %j are over the middling partner',
  (armee) => {
    const partenaires = assister({ armee }).partenaires.sort((un, autre) => autre.frappe - un.frappe);
    const moyen = partenaires[Math.floor(partenaires.length / 2)]!;
    for (const { frappe, garde, gainFrappe, gainTenue } of partenaires)
      expect([gainFrappe, gainTenue]).toEqual([frappe / moyen.frappe - 1, garde - moyen.garde]);
  },
);

test('for one slot, each dragon shows the best army that has it there', () => {
  const libres = Object.keys(joueur.data).filter((id) => id !== b);
  const { partenaires } = assister({ case: 'right' });
  expect(partenaires).toHaveLength(libres.length);
  for (const { id: right, case: place, frappe } of partenaires) {
    const armees = libres.filter((left) => left !== right).map((left) => ({ left, vanguard: b, right }));
    const frappes = armees.map((armee) => ajuster({ armee }).mesure.frappe);
    expect([place, frappe]).toEqual(['right', Math.max(...frappes)]);
  }
});

test('the best troop is the same whichever the lineup has', () => {
  expect(assister({ troupe: 'Shield' }).troupes).toEqual(assister({}).troupes);
});

test('a troop promises what its best partners give', () => {
  const armee = { vanguard: 'vhagar' };
  const { troupes } = assister({ armee, suivis: ['vhagar'] });
  for (const { troop, frappe } of troupes) {
    const { partenaires } = assister({ armee, suivis: ['vhagar'], troupe: troop });
    expect(Math.max(...partenaires.map((partenaire) => partenaire.frappe))).toBe(frappe);
  }
});

test('who heals helps the most, who only strikes does no harm, and nobody helps more for being weaker', () => {
  const egal = { owned: true, level: 30, stars: 6, habits: [3, 3, 3, 3, 3] };
  const ids = ['venator', 'shadowsong', 'malachite', 'kalspire', 'seasmoke', 'vermithor', 'antares'];
  // The opponents are sized to the three strongest, which stay as they are
  const exclus = ['vhagar', 'meleys', 'moondancer'];
  const data = Object.fromEntries([
    ...ids.map((id) => [id, egal]),
    ...exclus.map((id) => [id, { ...egal, stars: 10 }]),
  ]);
  const aides = (plus: object) => {
    const armee = { vanguard: 'venator', left: 'shadowsong' };
    const { partenaires } = assister({ armee, suivis: ['venator'], exclus, data: { ...data, ...plus } });
    return partenaires.sort((un, autre) => autre.gain - un.gain);
  };
  const partenaires = aides({});
  expect(partenaires[0]!.id).toBe('malachite');
  for (const { id, gain } of partenaires) {
    expect(gain).toBeGreaterThanOrEqual(0);
    const faible = aides({ [id]: { ...egal, level: 10 } }).find((autre) => autre.id === id)!;
    expect(faible.gain).toBeLessThanOrEqual(gain);
  }
});

test('a habit raised gives what it promises', () => {
  const { habitudes } = conseiller({ ...joueur, action: 'habitudes', armee }) as { habitudes: unknown };
  const { id, habitude, rang, gain } = lireHabitudes(habitudes)[0]!;
  const dragon = joueur.data[id]!;
  const data = { ...joueur.data, [id]: { ...dragon, habits: dragon.habits.with(habitude, rang) } };
  expect(ajuster({ data }).mesure.frappe / ajuster({}).mesure.frappe - 1).toBeCloseTo(gain, 9);
});

test('research is measured for the troop that is asked about', () => {
  expect(conseiller({ ...joueur, action: 'ameliorerTroupe', armee })).toMatchObject({
    amelioration: { lignes: Array(4).fill({ noeud: expect.stringMatching(/_arc$/), actuel: 0 }) },
  });
});

test.each([
  { armee: { ...armee, left: b } },
  { armee: { ...armee, left: 'inconnu' } },
  { armee: { left: a } },
  { troupe: 'Siege' },
  { action: 'autre' },
])('%j is refused', (faute) => {
  expect(conseiller({ ...joueur, action: 'ajuster', armee, ...faute })).toHaveProperty('erreur');
});

test('at level 50 a power grows from the one that was read in the game', () => {
  const etat = { level: 20, stars: 3, habits: [1] };
  const data = { [a]: { owned: true, ...etat, power: 9000, powerAt: etat }, [b]: { owned: true, ...etat } };
  const puissance = (niveau50: boolean) =>
    Object.values(fiches({ data, niveau50 })).map((fiche) => Math.round(fiche.puissance));
  expect(puissance(false)).toEqual([9000, 2870]);
  expect(puissance(true)).toEqual([18408, 5870]);
});
