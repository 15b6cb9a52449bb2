/*
 * Gathers translation and formatting in one hook, so that the blocks word things alike. Its
 * functions are bound to the locale of the current render and are created anew each time, so they
 * are not stable as dependencies of an effect.
 */
import { findDragon } from '@/data/dragons';
import type { CodeTroupe } from '@/data/troupes';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { intlLocale } from '@/i18n/messages';
import { nombre } from '@/i18n/nombre';
import { enPhrase } from '@/i18n/typographie';
import { TR } from '../../formats';
import { LIB_CASE } from '../lignes';
import type { CaseArmee } from '../protocole';

/** The texts, with the words and formats that all of the assistant's blocks share. */
export function useMots() {
  const { t, tc, locale } = useT();
  return {
    t,
    tc,
    locale,
    troupe: (code: CodeTroupe) => t(`common.troop.${TR[code]}` as const),
    place: (place: CaseArmee) => t(LIB_CASE[place]),
    placeEnPhrase: (place: CaseArmee) => enPhrase(t(LIB_CASE[place]), locale),
    // The tag is any string, so the cast hides a missing text from the type checker; a new tag
    // needs its entry in the catalogue.
    tag: (tag: string) => t(`cm.tag.${tag}` as Cle),
    /** `i` counts from 0. */
    habitude: (id: string, i: number) =>
      tc(`dragon.${id}.habit.${i}`, findDragon(id)?.habits[i] ?? `#${i + 1}`),
    avantGarde: (key: string, quoi: 'name' | 'text') => t(`vanguard.${key}.${quoi}` as Cle),
    // Minimum and maximum are the same, so the decimals are fixed: 0.5 with 3 decimals reads 0.500
    // in English.
    chiffre: (n: number, decimales = 0) =>
      nombre(n, locale, { minimumFractionDigits: decimales, maximumFractionDigits: decimales }),
    date: (instant: string) =>
      new Date(instant).toLocaleString(intlLocale(locale), { dateStyle: 'short', timeStyle: 'short' }),
  };
}
