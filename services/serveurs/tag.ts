import { couper } from '@/core/texte';
import { TAG_MAX } from '@/plans/alliances';

/** Controls, formats, signs of no alphabet, ends of lines, and the blanks that pass for symbols. */
const SANS_FORME = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800\ufffc\u{1d159}]/gu;
/** An accent is one sign with its letter by then. Only scripts without capitals write vowels as marks of their own. */
const ORNEMENTS = /(?<![\p{Lo}\p{M}])\p{M}+/gu;

/** A tag as it is stored: the form shows capitals whatever is typed, and nothing stays that nobody sees. */
export function lireTag(saisi: string) {
  const tag = saisi
    .replace(SANS_FORME, '')
    .normalize('NFKC')
    .toUpperCase()
    .normalize('NFKC')
    .replace(ORNEMENTS, '')
    .replace(/\s+/g, ' ');
  return couper(tag.trim(), TAG_MAX).trim();
}

// Cyrillic, then Greek, each above the Latin letters of the same shape
const SOSIES = [
  [
    '\u0410\u0412\u0415\u0405\u0406\u0408\u041a\u041c\u041d\u041e\u0420\u0421\u0422\u0423\u0425',
    'ABESIJKMHOPCTYX',
  ],
  ['\u0391\u0392\u0395\u0396\u0397\u0399\u039a\u039c\u039d\u039f\u03a1\u03a4\u03a5\u03a7', 'ABEZHIKMNOPTYX'],
] as const;
const LATINES = new Map(
  SOSIES.flatMap(([lettres, latines]) => [...lettres].map((une, i) => [une, latines[i]])),
);

/** What a player sees of a tag: two that have this in common can't be told apart. */
export const apparence = (tag: string) =>
  Array.from(lireTag(tag).normalize('NFD'), (signe) => LATINES.get(signe) ?? signe).join('');
