import { dragonLabel } from '@/data/dragons';
import { TROUPE_SITE } from '@/data/troupes';
import type { Cle } from '@/i18n/catalogues';
import type { useT } from '@/i18n/intl';
import { intlLocale } from '@/i18n/messages';
import { parentheses } from '@/i18n/typographie';
import { type ArmeePresentoir, duelsDe, type Lot, type VarianteArmee, type VarianteLot } from './rapport';

/** Turns a report's figures and codes into texts. `aPortee`: its opponents were scaled to the player's strength. */
export function lectureDe({ t, tc, locale }: ReturnType<typeof useT>, aPortee: boolean) {
  const nom = (id: string) => tc(`dragon.${id}.name`, dragonLabel(id, locale));
  const troupe = (code: string) => t(`common.troop.${TROUPE_SITE.get(code) ?? code}` as Cle);
  const titreArmee = ({ ids, troop }: ArmeePresentoir) =>
    parentheses(ids.map(nom).join(' · '), troupe(troop), locale);
  return { t, locale, nom, troupe, titreArmee, aPortee };
}

export type Lecture = ReturnType<typeof lectureDe>;

export function signe(valeur: number) {
  const entier = Math.round(valeur);
  return `${entier >= 0 ? '+' : ''}${entier}`;
}

export const horodater = (date: number, locale: string) =>
  new Date(date).toLocaleString(intlLocale(locale), {
    day: '2-digit',
    month: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });

/** What a variant changes in an army, and what comes of it. */
export function phraseVariante(
  { t, nom, troupe }: Lecture,
  { armee, kind, entre, sort }: VarianteArmee,
  base: ArmeePresentoir,
) {
  const changement =
    kind === 'troupe'
      ? t('presentoir.var.troupe', { troupe: troupe(armee.troop), verts: armee.verts })
      : t('presentoir.var.dragon', { entre: nom(entre), sort: nom(sort) });
  const bilan = t('presentoir.var.bilan', {
    duels: signe(armee.duels - base.duels),
    n: armee.nDuels,
    detruit: signe(100 * (armee.detruit - base.detruit)),
    garde: signe(100 * (armee.garde - base.garde)),
  });
  return `${changement} — ${bilan}`;
}

function victoires(lot: Lot) {
  const { duels, n } = duelsDe(lot);
  return n > 0 ? (100 * duels) / n : 0;
}

export function phraseVarianteLot({ t, titreArmee }: Lecture, { armees, delta }: VarianteLot, base: Lot) {
  if (!delta) return '';
  return t('presentoir.var.lot', {
    entre: delta.entre.map(titreArmee).join(' + '),
    sort: delta.sort.map(titreArmee).join(' + '),
    duels: signe(victoires(armees) - victoires(base)),
    n: 100,
    garde: signe(100 * delta.garde),
  });
}
