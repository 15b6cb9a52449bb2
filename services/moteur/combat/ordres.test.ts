/*
 * Holds the hand-coded combat tables against the texts that players read. Figures, rounds, target
 * counts and states are pulled out of each order's text by patterns, and the same facts are
 * gathered from its steps in `ORDRES`; both sides are then compared as sorted sets. Each blow is
 * also looked up in its own sentence, for facts that the sets would mix together. Vanguard
 * abilities are matched sentence by sentence, and habits are compared between the dragons that
 * share them.
 */
import { VANGUARDS } from '@/data/avantGardes';
import { DRAGONS } from '@/data/dragons';
import { content } from '@/i18n/catalogues/en/content';
import { general } from '@/i18n/catalogues/en/general';
import { AVANT_GARDES } from './avantGardes';
import { HABITUDES } from './habitudes';
import { ORDRES } from './ordres';
import { IMPAIRES, PAIRES, TOUTES, type Volet } from './volets';

const ANGLAIS: Record<string, string> = { ...content, ...general };

/**
 * Zero, false and undefined drop out, so callers can list optional fields and `&&` results as they
 * are. Order and repeats don't count.
 */
const ensemble = (valeurs: readonly unknown[]) => [...new Set(valeurs.filter(Boolean).map(String))].sort();
const trouves = (texte: string, motif: RegExp) => [...texte.matchAll(motif)].map((trouve) => trouve[1]!);
/**
 * A decimal comma becomes a point, so the French "12,5" and the English "12.5" give the same
 * number.
 */
const nombres = (texte: string, motif: RegExp) =>
  trouves(texte, motif).map((nombre) => Number(nombre.replace(',', '.')));
/**
 * Rounds to a tenth and drops the sign: -0.125 gives 12.5. A missing part gives 0, which
 * `ensemble` then leaves out.
 */
const pourcent = (part = 0) => Math.round(1000 * Math.abs(part)) / 10;

/** The percentages that a text gives for a part. */
function chiffres(volet: Volet) {
  const communs = [volet.chance, volet.sous, volet.selon?.max];
  if (volet.genre === 'coup') return [...communs, volet.force, volet.montee?.force];
  // A text says "doubled" or "blocks" for all of something
  return 'valeur' in volet && Math.abs(volet.valeur!) !== 1 ? [...communs, volet.valeur] : communs;
}

/** Multipliers that their texts write as a percentage. */
const EN_POURCENT: Record<string, number> = { solstryker: 12.5, smoketail: 20 };
/** Multipliers that their texts write as a word. */
const EN_MOTS: Record<string, RegExp> = { 2: /doubled|20% if/, 3: /tripled/, 1.125: /\+12\.5% if/ };

/**
 * Keys stay in alphabetical order: the states test compares them, unsorted, with the sorted output
 * of `ensemble`.
 */
const ETATS: Record<string, RegExp> = {
  advantage: /Advantage/,
  bleed: /bleed/i,
  burn: /burn/i,
  champion: /Champion/,
  control: /stun|stagger|control/i,
  firststrike: /First Strike/,
  panic: /Panic/,
  resistance: /Resistance|Protect/,
  slow: /Slow/,
  taunt: /Taunt/,
  vulnerable: /Vulnerab/,
  weakened: /Weaken/,
};
const TYPES = { physique: 'physical', tactique: 'tactical', feu: 'fire', meilleur: 'physical or tactical' };

/** The rounds that a text names. */
const manchesDe = (texte: string) => [
  ...trouves(texte, /rounds? (\d(?:,\d)*)(?![\d%])/gi),
  ...(/odd rounds/i.test(texte) ? [IMPAIRES.join()] : []),
  ...(/even rounds/i.test(texte) ? [PAIRES.join()] : []),
  ...(/Start of combat/.test(texte) ? ['1'] : []),
];

describe.each(DRAGONS.map(({ id, ordre }) => [id, ordre.text]))(
  "%s's order is the one on its page",
  (id, francais) => {
    const volets = ORDRES[id]!;
    const anglais = ANGLAIS[`dragon.${id}.ordreText`]!;

    test('in its figures and star marks, in both languages', () => {
      for (const texte of [francais, anglais]) {
        expect(ensemble([...volets.flatMap(chiffres).map(pourcent), EN_POURCENT[id]])).toEqual(
          ensemble(nombres(texte, /([\d.]+|\d+,\d) ?%/g)),
        );
        expect(ensemble(volets.map(({ etoiles }) => etoiles))).toEqual(ensemble(nombres(texte, /(\d+)★/g)));
      }
    });

    test('in its rounds, targets and states', () => {
      const jouees = volets.flatMap((volet) => [
        volet.manches.join(),
        volet.genre === 'coup' && volet.montee?.manche,
      ]);
      // What follows a basic attack comes in every round; Vermithor's second round follows from its Protect
      const tacites = [TOUTES.join(), id === 'vermithor' && '2'];
      // `tacites` stands on both sides, so these rounds are allowed without being required. Each
      // list of rounds is compared whole, as "2,5,8".
      expect(ensemble([...jouees, ...tacites])).toEqual(ensemble([...manchesDe(anglais), ...tacites]));

      const dites = [
        1,
        ...nombres(anglais, /(\d) (?:enemies|allies)/g),
        /whole army|burning enemies/.test(anglais) && 3,
      ];
      // A step without `cibles` adds nothing, and the 1 on both sides spares the texts from having
      // to name a single target.
      expect(ensemble([1, ...volets.map(({ cibles }) => cibles)])).toEqual(ensemble(dites));

      const etats = volets.flatMap((volet) => [volet.genre === 'etat' && volet.etat, volet.si?.etat]);
      expect(ensemble(etats)).toEqual(Object.keys(ETATS).filter((etat) => ETATS[etat]!.test(anglais)));
      expect(volets.some(({ genre }) => genre === 'soin')).toBe(/Recovery/.test(anglais));
    });

    test('in each blow, and in what multiplies it', () => {
      for (const volet of volets) {
        // A multiplier of 1.5 has to appear as "×1.5", unless `EN_MOTS` has a wording for it that
        // the text uses.
        if (volet.si && volet.si.avec > 1 && !EN_MOTS[volet.si.avec]?.test(anglais))
          expect(anglais).toContain(`×${volet.si.avec}`);
        if (volet.genre !== 'coup') continue;
        const cibles = volet.cibles ? `[^.]*? ${volet.cibles} enemies` : '';
        // For a physical blow of force 1.5 on 2 enemies this looks for "physical", "+150%" and "2
        // enemies" in that order. `[^.]` keeps the gaps between them within one sentence.
        const dit = new RegExp(`${TYPES[volet.type]}[^.]*?\\+${pourcent(volet.force)}%${cibles}`).exec(
          anglais,
        );
        // The step sits on both sides so that a failure prints which blow has no match. Passing
        // here also makes `dit` non-null below.
        expect([volet, dit !== null]).toEqual([volet, true]);
        // A mark opens its sentence
        const phrase = anglais.slice(0, dit!.index).split('. ').at(-1)!;
        // Both sides are undefined when the blow needs no star and its sentence shows none before
        // it.
        expect(volet.etoiles).toBe(nombres(phrase, /(\d+)★/g)[0]);
        const [manches] = manchesDe(phrase);
        if (manches) expect(volet.manches.join()).toBe(manches);
      }
    });
  },
);

/**
 * `n` comes without its sign. The `\.$` endings accept a last sentence that stops right after the
 * figure.
 */
const EFFETS: Record<string, (n: number) => RegExp> = {
  subi: (n) => new RegExp(`takes ${n}% less`),
  soins: (n) => new RegExp(`receives ${n}% more healing`),
  intel: (n) => new RegExp(`gains ${n}%( Intelligence|\\.$)`),
  inst: (n) => new RegExp(`gains ${n}% Instinct`),
  inflige: (n) => new RegExp(`deals ${n}% more( damage|\\.$)`),
  'inflige.physique': (n) => new RegExp(`deals ${n}% more( physical|\\.$)`),
  'inflige.tactique': (n) => new RegExp(`deals ${n}% more( tactical|\\.$)`),
  'inflige.feu': (n) => new RegExp(`deals ${n}% more( fire|\\.$)`),
};

test.each(VANGUARDS.map(({ key }) => key))('the vanguard ability %s is the one of its text', (cle) => {
  const phrases = ANGLAIS[`vanguard.${cle}.text`]!.split('. ');
  // The entries of an ability follow the order of its sentences: entry 0 is matched with the
  // first.
  for (const [i, [quoi, valeur]] of AVANT_GARDES[cle]!.entries()) {
    expect(phrases[i]).toMatch(EFFETS[quoi]!(pourcent(valeur)));
    // `pourcent` has dropped the sign, so it is checked here: only damage taken is written as a
    // negative value.
    expect(valeur < 0).toBe(quoi === 'subi');
  }
});

test('a habit means the same for all who have it', () => {
  const natures = new Map<string, string>();
  for (const { id, habits } of DRAGONS)
    for (const [i, nom] of habits.entries()) {
      const nature = HABITUDES[id]![i]!;
      // The first dragon met with a habit sets its nature, and later ones must agree. The name is
      // there to show in a failure.
      expect([nom, natures.get(nom) ?? nature]).toEqual([nom, nature]);
      natures.set(nom, nature);
    }
});
