import { findDragon } from '@/data/dragons';
import { catalogue } from '@/i18n/catalogues';
import { resolve, type Valeurs } from '@/i18n/messages';
import { type ArmeeResultat, lireArmee } from '../armees';
import { textePartage } from './partage';
import { phrase } from './raisons';

const intl = (locale: 'fr' | 'en') => {
  const { m, c } = catalogue(locale);
  const t = (cle?: string, valeurs = {}) => resolve(m[cle ?? ''] ?? cle ?? '', valeurs, locale);
  const tc = (cle: string, defaut = '') => c[cle] ?? defaut;
  return { t, tc, locale, rich: () => [] };
};

const place = (position: string, id: string) => ({ position, d: { id } });
const armee = lireArmee({
  dragons: [place('Flanc droit', 'syrax'), place('Centre', 'seasmoke'), place('Flanc gauche', 'nova')],
  troop: 'cavalerie',
}) as ArmeeResultat;

test.each([
  [
    'troopBest',
    { troop: 'arc', troop2: 'siege', pct: 8 },
    'Best of the 4 troops tried: Archers, 8% ahead of Siege.',
  ],
  [
    'centre',
    { dragon: 'seasmoke' },
    'In the Center, Seasmoke gets its vanguard ability and can strike any lane.',
  ],
  // only the army's own dragons are called by their names
  [
    'centre',
    { dragon: 'vhagar' },
    'In the Center, vhagar gets its vanguard ability and can strike any lane.',
  ],
])('a reason names what the engine calls by its keys: %s', (cle, params, texte) => {
  expect(phrase({ key: `reco.why.${cle}`, params }, armee, intl('en'))).toBe(texte);
});

test.each([
  [findDragon('antares')?.habits[4], 'Redemption'],
  ['Inconnue', 'Inconnue'],
])('the habit %s is named as its dragon has it in the language of the player', (capFr, nom) => {
  const textes = { ...intl('en'), t: (_?: string, valeurs: Valeurs = {}) => String(valeurs.capFr) };
  expect(phrase({ key: 'reco.why.apport', params: { de: 'antares', capFr } }, armee, textes)).toBe(nom);
});

test('an army is shared with its centre first, and a link in the language of the player', () => {
  const lignes = textePartage(armee, 2, intl('en')).split('\n');
  expect(lignes[1]).toBe('Army 2 — Seasmoke (Center) · nova · Syrax — Cavalry');
  expect(lignes[2]).toMatch(/^👉 .*\/en\/reco$/);
  expect(textePartage(armee, 2, intl('fr'))).toMatch(/[^n]\/reco$/);
});
