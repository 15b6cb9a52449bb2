/*
 * Builds the question list of a dragon's page, in a fixed order: formation and rank, troops,
 * order, then team mates. Each block adds its entry only when its data exists, so the length
 * varies from one dragon to the next. Names come through `nom` and sentences through `traduction`,
 * while `liens` carries the ids of other dragons an answer mentions.
 */
import type { DragonCatalogue } from '@/data/dragons';
import type { Traduction } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { enumerer } from '@/i18n/typographie';
import { coequipiers, METHODE, mesureDe, POSITION_CLE, troupeDe } from './mesure';

export type Question = { question: string; reponse: string; liens: string[] };

/** What players ask about a dragon, answered from the catalogue and the measures. */
export function questions(
  d: DragonCatalogue,
  nom: (id: string) => string,
  traduction: Traduction,
): Question[] {
  const { t, tc, locale } = traduction;
  const name = nom(d.id);
  const liste: Question[] = [];
  const mesure = mesureDe(d.id);
  // An unmeasured dragon gives undefined here and skips both questions, as does a trio that is not
  // complete.
  if (mesure?.trio.length === 3) {
    const { tier, rang, total, trio, troupe } = mesure;
    // The index in the trio is the place: 0 left flank, 1 centre, 2 right flank.
    const places = trio.map((id, i) =>
      t('dragon.faq.pos', { pos: t(POSITION_CLE[i] ?? POSITION_CLE[0]), name: nom(id) }),
    );
    liste.push(
      {
        question: t('dragon.faq.q.formation', { name }),
        reponse: t('dragon.faq.a.formation', {
          name,
          trio: places.join(' · '),
          troop: t(`common.troop.${troupeDe(troupe)}`),
          trios: nombre(METHODE.trios, locale),
          level: METHODE.level,
          stars: METHODE.stars,
        }),
        liens: trio.filter((id) => id !== d.id),
      },
      {
        question: t('dragon.faq.q.good', { name }),
        reponse: t('dragon.faq.a.good', { name, tier, rank: rang, count: total }),
        liens: [],
      },
    );
  }

  // A dragon strong only with siege engines ends up with an empty list, and so gets the
  // `troopsNone` answer.
  const troupes = d.green.filter((troupe) => troupe !== 'siege').map((troupe) => t(`common.troop.${troupe}`));
  liste.push({
    question: t('dragon.faq.q.troops', { name }),
    reponse: troupes.length
      ? t('dragon.faq.a.troops', { name, green: enumerer(troupes, locale) })
      : t('dragon.faq.a.troopsNone', { name }),
    liens: [],
  });

  if (d.ordre.name)
    liste.push({
      question: t('dragon.faq.q.order', { name }),
      reponse: t('dragon.faq.a.order', {
        order: tc(`dragon.${d.id}.ordreName`, d.ordre.name),
        text: tc(`dragon.${d.id}.ordreText`, d.ordre.text),
      }),
      liens: [],
    });

  // Read from the best trios of all measured dragons, at most five ids, best partner first.
  const allies = coequipiers(d.id);
  if (allies.length)
    liste.push({
      question: t('dragon.faq.q.mates', { name }),
      reponse: t('dragon.faq.a.mates', { name, mates: enumerer(allies.map(nom), locale) }),
      liens: allies,
    });
  return liste;
}
