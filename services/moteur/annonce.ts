import { CATALOGUES } from '@/i18n/catalogues';
import { estLocale, type Locale } from '@/i18n/locale';
import { Refus, type Services } from '../echange';
import { tenirCadence } from '../serveurs/cadence';

/** A journey without dragons ends at once, and could be mailed all day. */
const ANNONCES = { fois: 10, minutes: 60 };

/** The language of a mail. What a request names may be a text of any length. */
export const langueDuMail = (valeur: unknown): Locale => (estLocale(valeur) ? valeur : 'en');

/** Tells a player by mail that the armies they asked for are ready; false when it didn't leave. */
export async function annoncer(
  { base, courrier, origine }: Services,
  { id, email }: { id: string; email: string },
  lang: unknown,
  page: string,
) {
  const permise = await base
    .transaction((sql) => tenirCadence(sql, `annonce ${id}`, ANNONCES))
    // A database that is away for a moment costs nobody their mail
    .then(
      () => true,
      (erreur) => !(erreur instanceof Refus),
    );
  if (!permise) return false;
  const { m } = await CATALOGUES.charger(langueDuMail(lang));
  return courrier.envoyer({
    a: email,
    sujet: m['mail.parcours.subject']!,
    texte: m['mail.parcours.title']!,
    lien: origine + page,
  });
}
