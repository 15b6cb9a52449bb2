import type { Locale } from '@/i18n/locale';

export type Texts = Record<string, string>;

/** The interface texts that a language has of its own. */
export async function texts(locale: Locale): Promise<Texts> {
  try {
    const own: { general: Texts } = await import(`@/i18n/catalogues/${locale}/general`);
    return own.general;
  } catch {
    return {};
  }
}
