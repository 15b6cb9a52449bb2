import { content } from '@/i18n/catalogues/en/content';
import { general } from '@/i18n/catalogues/en/general';
import { byRarity, DRAGON_SPEED, DRAGONS, findDragon, isAvailable } from './dragons';

const count = <T>(list: readonly T[]) =>
  Object.fromEntries([...new Set(list)].map((value) => [value, list.filter((v) => v === value).length]));

test('the catalogue holds 38 complete dragons', () => {
  expect(new Set(DRAGONS.map((d) => d.id)).size).toBe(38);
  expect(count(DRAGONS.map((d) => d.rarity))).toEqual({ Legendary: 13, Epic: 13, Rare: 12 });
  expect(count(DRAGONS.map((d) => d.breed))).toEqual({
    Guerrier: 10,
    Champion: 10,
    Chasseur: 9,
    Sentinelle: 9,
  });
  expect(DRAGONS.filter((d) => d.green.includes('siege'))).toHaveLength(10);
  expect(DRAGONS.filter((d) => d.red.includes('siege'))).toHaveLength(10);
  expect(DRAGON_SPEED.size).toBe(36);
  for (const d of DRAGONS) {
    expect(d.green.length).toBeGreaterThan(0);
    expect(d.green.filter((troupe) => d.red.includes(troupe))).toEqual([]);
    expect([d.nameFr, d.nameEn, d.ordre.name, d.ordre.text, ...d.habits]).not.toContain('');
  }
});

test('the English catalogue tells the same names, roles and star levels', () => {
  const paliers = (text: string) => [...text.matchAll(/(\d{1,2}) *★/g)].map((mark) => mark[1]);
  const texts: Record<string, string> = { ...general, ...content };
  for (const d of DRAGONS) {
    expect(texts[`dragon.${d.id}.name`]).toBe(d.nameEn);
    expect(texts[`common.breedRole.${d.breed}`]).toBe(d.role);
    expect(paliers(texts[`dragon.${d.id}.ordreText`] ?? '')).toEqual(paliers(d.ordre.text));
  }
  expect(DRAGONS.filter((d) => paliers(d.ordre.text).length)).toHaveLength(15);
});

test('lists keep the order of the catalogue', () => {
  const legendaires = byRarity('Legendary').map((d) => d.id);
  expect(legendaires.slice(0, 3)).toEqual(['sheepstealer', 'syrax', 'vhagar']);
  expect(legendaires.slice(-4)).toEqual(['vermithor', 'moondancer', 'sunfyre', 'meleys']);
});

test.each(['belmorghul', 'SYRAX', 'constructor', ''])('%p is no dragon', (id) => {
  expect(findDragon(id)).toBeUndefined();
});

test('a dragon is available from its release instant on', () => {
  const sortie = Date.parse('2026-09-24T14:00:00Z');
  const avant = DRAGONS.filter((d) => !isAvailable(d, sortie - 1)).map((d) => d.id);
  expect(avant).toEqual(['meleys']);
  expect(DRAGONS.every((d) => isAvailable(d, sortie))).toBe(true);
});
