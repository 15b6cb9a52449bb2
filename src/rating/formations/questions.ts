import type { TypeTroupe } from '@/data/dragons';
import { CODES_TROUPE } from '@/data/troupes';
import type { Traduction } from '@/i18n/intl';
import { intlLocale } from '@/i18n/messages';
import { nombre } from '@/i18n/nombre';
import { lister, pourcentage } from '@/i18n/typographie';
import { cleTroupe } from './classement';
import type { ArmeesReelles, ClassementTrios, DonneesFormations } from './formes';

type Nommer = (id: string) => string;

export const trioTexte = (ids: readonly string[], nom: Nommer) => ids.map((id) => nom(id)).join(' · ');

/** Of a troop that the engine or the app names. */
export const nomTroupe = (t: Traduction['t'], troupe: string) =>
  t(`common.troop.${cleTroupe(troupe) as TypeTroupe}`);

export const moisDonnees = ({ genere }: ClassementTrios, locale: string) =>
  new Date(`${genere}T12:00:00Z`).toLocaleDateString(intlLocale(locale), {
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

/** The median of the stars in the trios that are fielded most. */
export function etoilesTypiques({ top }: ArmeesReelles) {
  const etoiles = top.flatMap((trio) => trio.etoiles).sort((a, b) => a - b);
  return etoiles[Math.floor(etoiles.length / 2)] ?? 0;
}

/** Always about the default star level. */
export function faqFormations(donnees: DonneesFormations, t: Traduction['t'], nom: Nommer, locale = 'en') {
  const { MESUREES, REELLES } = donnees;
  if (MESUREES.top.length === 0) return [];
  const trio = (rang: number) => trioTexte(MESUREES.top[rang]?.ids ?? [], nom);
  const troop = (rang: number) => (MESUREES.top[rang] ? nomTroupe(t, MESUREES.top[rang].troupe) : '');
  const parts = Object.entries(REELLES.troupes)
    .sort(([, a], [, b]) => b - a)
    .map(
      ([code, armees]) =>
        `${nomTroupe(t, code)} ${pourcentage(Math.round((100 * armees) / REELLES.armees), locale)}`,
    );
  const centres = REELLES.centre.slice(0, 4).map(({ id }) => nom(id));
  const question = (sujet: 'best' | 'troop' | 'centre' | 'stars' | 'builder', valeurs = {}) => ({
    q: t(`formations.faq.${sujet}.q`),
    a: t(`formations.faq.${sujet}.a`, valeurs),
  });
  return [
    question('best', {
      trios: nombre(MESUREES.trios, locale),
      trio: trio(0),
      troop: troop(0),
      trio2: trio(1),
      troop2: troop(1),
      trio3: trio(2),
      troop3: troop(2),
    }),
    question('troop', { armies: nombre(REELLES.armees, locale), list: lister(parts, locale) }),
    question('centre', { list: lister(centres, locale) }),
    question('stars', { stars: etoilesTypiques(REELLES) }),
    ...CODES_TROUPE.flatMap((code) => {
      const list = MESUREES.parTroupe[code]
        ?.map(({ ids }) => trioTexte(ids, nom))
        .join(locale === 'ja' ? '、' : ' ; ');
      const valeurs = { troop: nomTroupe(t, code), list };
      return list ? { q: t('formations.faq.q.troop', valeurs), a: t('formations.faq.a.troop', valeurs) } : [];
    }),
    question('builder'),
  ];
}
