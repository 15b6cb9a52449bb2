import { CATALOGUES } from '@/i18n/catalogues';
import type { Locale } from '@/i18n/locale';

export type Texts = Record<string, string>;

/** The interface texts of a language. */
export const texts = async (locale: Locale): Promise<Texts> => (await CATALOGUES.charger(locale)).m;
