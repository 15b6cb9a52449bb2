import { general as en } from '@/i18n/catalogues/en/general';
import { general as fr } from '@/i18n/catalogues/fr/general';
import type { Services } from '../echange';

/** Tells a player by mail that the armies they asked for are ready. */
export function annoncer({ courrier, origine }: Services, email: string, lang: unknown, page: string) {
  const textes = lang === 'fr' ? fr : en;
  courrier.envoyer({
    a: email,
    sujet: textes['mail.parcours.subject'],
    texte: textes['mail.parcours.title'],
    lien: origine + page,
  });
}
