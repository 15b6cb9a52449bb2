import { couper, degrossir } from '@/core/texte';
import { TAG_MAX } from '@/servers/alliances';

/** Controls, formats, signs of no alphabet, ends of lines, and the blanks that pass for symbols. */
const SANS_FORME = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800\ufffc\u{1d159}]/gu;
/** An accent is one sign with its letter by then. Only scripts without capitals write vowels as marks of their own. */
const ORNEMENTS = /(?<![\p{Lo}\p{M}])\p{M}+/gu;

/** A tag as it is stored: the form shows capitals whatever is typed, and nothing stays that nobody sees. */
export function lireTag(saisi: string) {
  const tag = degrossir(saisi, TAG_MAX)
    .replace(SANS_FORME, '')
    .normalize('NFKC')
    .toUpperCase()
    .normalize('NFKC')
    .replace(ORNEMENTS, '')
    .replace(/\s+/g, ' ');
  return couper(tag.trim(), TAG_MAX).trim();
}

// Cyrillic, Greek, Cherokee and Lisu, each above the Latin letters of the same shape
const SOSIES = [
  [
    '\u0410\u0412\u0415\u0405\u0406\u0408\u041a\u041c\u041d\u041e\u0420\u0421\u0422\u0423\u0425',
    'ABESIJKMHOPCTYX',
  ],
  ['\u0391\u0392\u0395\u0396\u0397\u0399\u039a\u039c\u039d\u039f\u03a1\u03a4\u03a5\u03a7', 'ABEZHIKMNOPTYX'],
  [
    '\u13a0\u13a1\u13a2\u13aa\u13ab\u13ac\u13b3\u13b7\u13bb\u13c0\u13c3\u13d9\u13da\u13de\u13df\u13e2\u13e6\u13f4',
    'DRTAJEWMHGZVSLCPKB',
  ],
  [
    '\ua4d0\ua4d1\ua4d3\ua4d4\ua4d6\ua4d7\ua4d9\ua4da\ua4dc\ua4dd\ua4df\ua4e0\ua4e1\ua4e2\ua4e3\ua4e6\ua4e7\ua4ea\ua4eb\ua4ec\ua4ee\ua4f0\ua4f2\ua4f3\ua4f4',
    'BPDTGKJCZFMNLSRVHWXYAEIOU',
  ],
] as const;
const LATINES = new Map(
  SOSIES.flatMap(([lettres, latines]) => [...lettres].map((une, i) => [une, latines[i]])),
);

/** What a player sees of a tag: two that have this in common can't be told apart. */
export const apparence = (tag: string) =>
  Array.from(lireTag(tag).normalize('NFD'), (signe) => LATINES.get(signe) ?? signe).join('');
