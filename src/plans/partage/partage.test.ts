/*
 * Checks the text and data that a plan is shared with, against fixtures built by `sujet`. The chat
 * message is compared line by line or whole, so blank lines, bold marks and order numbers all
 * count. The board tests look at the data that the drawings take, and at the measuring helpers
 * that wrap, shrink or shorten text, without rendering a board.
 */
import { catalogue, FRANCAIS } from '@/i18n/catalogues';
import { resolve } from '@/i18n/messages';
import type { AllianceServeur } from '@/servers/alliances';
import type { PlanBataille } from '../modele';
import { ordre, plan } from '../plan.jest';
import { bataille, lignesOrdres, type Sujet } from './planches/contenus';
import { abreger, ajuster, enLignes, mes } from './planches/mesure';
import { texteDiscord } from './texteDiscord';

const alliance = (id: number, tag: string, name: string | null): AllianceServeur => ({
  ...{ id, tag, name },
  ...{ color: '#E53935', faction: null, discord: false, bot: false, joueurs: [] },
  ...{ sienne: false, ouverte: false, ancienne: false, branchable: false, debranchee: false },
});
/**
 * The leader stands second in `membres`, so a list that begins with Cleo shows that he was moved
 * to the front. `joueurs` is empty: the names must come from `membres`.
 */
const CAVALIERS = {
  id: 'q',
  al: 7,
  nom: 'Cavaliers',
  joueurs: '',
  c: '#039BE5',
  membres: ['Bob', 'Cleo'],
  chef: 'Cleo',
};

/**
 * `champs` changes the plan and `reste` anything around it; `reste` is spread last, so it can
 * replace the translator, the locale or the phases. Point 3 is named T3, which keeps the expected
 * lines free of real place names.
 */
const sujet = (champs: Partial<PlanBataille>, reste: Partial<Sujet> = {}): Sujet => ({
  p: plan(champs),
  alliances: [alliance(7, 'KRV', 'Corbeaux'), alliance(8, 'NRD', null)],
  // An empty key, or one that the catalogue lacks, gives an empty text instead of throwing.
  t: (cle, valeurs = {}) => resolve((cle && FRANCAIS.m[cle]) ?? '', valeurs, 'fr'),
  locale: 'fr',
  nomC: (point) => `T${point}`,
  phase: null,
  phases: [1],
  ...reste,
});

describe('the chat message', () => {
  const lignes = (champs: Partial<PlanBataille>) => texteDiscord(sujet(champs), 'lien').split('\n');

  test('of an empty plan is its title and its link', () => {
    // A team with a blank name gets no section, just as a body of white space leaves no paragraph.
    const equipes = [{ id: 'q', al: 7, nom: ' ', joueurs: '' }];
    expect(lignes({ body: ' \n', equipes })).toEqual(['**🗺️ Plan sans titre** · Serveur 12', '', '🔗 lien']);
  });

  test('lists the orders by alliance and team, under their numbers in the plan', () => {
    // The position in this list is the order's number. The second order belongs to alliance 99,
    // which is not among the subject's alliances: it is left out, yet keeps its number, so the
    // next ones are still 3 and 4.
    const els = [
      ordre({ act: 'paix', k: 'zone', pts: [3, 4], h: '21:00', eq: ['q'] }),
      ordre({ al: [99] }),
      ordre({ al: [8, 7], k: 'fleche', pts: [1, 2], eq: ['q'], h: '20:00', note: ' vite ' }),
      ordre({ al: [7], d: true }),
    ];
    // This line is expected twice, since order 3 belongs to both alliances. The spaces around its
    // note are trimmed.
    const trois = '3. ⚔️ Attaque : T1 → T2 · 👥 🔵 Cavaliers · **20:00 UTC** · vite';
    // In seconds since 1970 this instant is 1798327800, the number in the expected Discord
    // timestamp.
    const at = '2026-12-26T23:30:00.000Z';
    expect(
      lignes({ title: 'Pont', body: 'a\nb', at, els, equipes: [CAVALIERS] }).join('\n'),
    ).toBe(`**🗺️ Pont** · Serveur 12
🕐 **sam. 26 déc. · 23:30 UTC** · <t:1798327800:R>

a
b

**👥 Équipes**
🔵 [KRV] **Cavaliers** : 👑 Cleo, Bob

**[KRV]** Corbeaux
▸ 🔵 **Cavaliers** · 👑 Cleo
${trois}
▸ Toute l'alliance
4. 🔍 ⚔️ Attaque : T1

**[NRD]**
${trois}

**Toutes les alliances**
1. 🕊️ Frontière de paix : T3, T4

🔗 lien`);
  });

  test.each([
    ['en', '1. ⚔️ Attack (route): T1 → T2'],
    ['de', '1. ⚔️ Angriff (Route): T1 → T2'],
  ] as const)('sets capitals and colons as its language does: %s', (locale, ligne) => {
    const els = [ordre({ k: 'parcours', pts: [1, 2] })];
    // The fixture's translator and locale are both French, so both are replaced: one gives the
    // words, the other the rules for capitals and colons.
    const t: Sujet['t'] = (cle, valeurs = {}) =>
      resolve((cle && catalogue(locale).m[cle]) ?? '', valeurs, locale);
    expect(texteDiscord(sujet({ els }, { t, locale }), 'lien')).toContain(ligne);
  });

  test('has a heading for each of several phases', () => {
    // The slice drops the title, then the blank line and the link at the end. Phases are sorted
    // although the order of phase 3 comes first in the plan, and the numbers 2 and 1 still follow
    // the plan. Phase 2 has no order, hence no heading.
    expect(lignes({ els: [ordre({ ph: 3, al: [8] }), ordre({ al: [8] })] }).slice(1, -2)).toEqual([
      ...['', '__**Phase 1**__', '**[NRD]**', '2. ⚔️ Attaque : T1'],
      ...['', '__**Phase 3**__', '**[NRD]**', '1. ⚔️ Attaque : T1'],
    ]);
  });
});

describe('the boards', () => {
  test('have an order of battle once a team has a player', () => {
    const vide = { id: 'v', al: 7, nom: 'Vide', joueurs: '' };
    expect(bataille(sujet({ equipes: [vide] }))).toBeNull();
    // The last team has no `membres`, so its text is split at the commas; the empty name between
    // them is dropped and the spaces are trimmed. Alliance 8 has no team and yields no army.
    const equipes = [vide, CAVALIERS, { ...vide, joueurs: ' Gil,, Zed' }];
    const armees = bataille(sujet({ equipes, alliances: [7, 8] }));
    expect(armees?.map((armee) => armee.equipes.map(({ joueurs }) => joueurs))).toEqual([
      [[], ['Cleo', 'Bob'], ['Gil', 'Zed']],
    ]);
  });

  test('list the chosen phase, or tell the phase of each order', () => {
    const champs = { els: [ordre({ h: '20:00' }), ordre({ ph: 2, eq: ['q'] })], equipes: [CAVALIERS] };
    const lues = (phase: number | null) =>
      lignesOrdres(sujet(champs, { phase, phases: [1, 2] })).map(({ n, entete, texte }) => [
        n,
        entete?.texte,
        texte,
      ]);
    // The team's group comes before the orders without a team, whatever their numbers.
    expect(lues(null)).toEqual([
      [2, '[KRV] Cavaliers · 👑 Cleo', 'P2 · ⚔️ Attaque : T1'],
      [1, 'Sans équipe', 'P1 · ⚔️ Attaque : T1 · 20:00 UTC'],
    ]);
    // In phase 1 no order has a team, so there are no groups and no heading.
    expect(lues(1)).toEqual([[1, undefined, '⚔️ Attaque : T1 · 20:00 UTC']]);
  });

  test.each(['tenir le pont (834, 2014) '.repeat(9), '橋を守って'.repeat(30), `a ${'🐉'.repeat(70)} b`])(
    'keep a long text whole and within their width: %#',
    (texte) => {
      // The first line has 200 to fill, the following ones 900, as when a text starts beside
      // something else.
      const lignes = enLignes(texte, 30, 900, 200);
      // Spaces are left out of the comparison because a line break may take the place of one.
      expect(lignes.join('').replaceAll(' ', '')).toBe(texte.replaceAll(' ', ''));
      expect(lignes.filter((ligne, rang) => mes(ligne, 30, false) > (rang ? 900 : 200))).toEqual([]);
      // With the `u` flag, `\p{Cs}` matches half of a surrogate pair but not a whole one. The
      // other branch catches a break inside the coordinates.
      expect(lignes.filter((ligne) => /\p{Cs}|\(834,$/u.test(ligne))).toEqual([]);
    },
  );

  test('shrink a title before they shorten it, and never halve a character', () => {
    // Forty letters fit once the size falls from 50 to 40. Eighty would need about 20 at that
    // rate, but the size stops at 30 and the text is cut instead.
    expect(ajuster('a'.repeat(40), 50, 1000)).toEqual({ children: 'a'.repeat(40), taille: 40 });
    expect(ajuster('a'.repeat(80), 50, 1000)).toEqual({ children: `${'a'.repeat(52)}…`, taille: 30 });
    // Each dragon is two UTF-16 units. Even a width of 10 at size 25 leaves three whole ones
    // before the ellipsis.
    expect(abreger('🐉'.repeat(9), 25, 10)).toBe('🐉🐉🐉…');
  });
});
