import { CATALOGUES } from '@/i18n/catalogues';
import { estLocale } from '@/i18n/locale';
import type { Services } from '../echange';

/** Tells a player by mail that the armies they asked for are ready; false when it didn't leave. */
export async function annoncer({ courrier, origine }: Services, email: string, lang: unknown, page: string) {
  const { m } = await CATALOGUES.charger(estLocale(lang) ? lang : 'en');
  return courrier.envoyer({
    a: email,
    sujet: m['mail.parcours.subject']!,
    texte: m['mail.parcours.title']!,
    lien: origine + page,
  });
}
