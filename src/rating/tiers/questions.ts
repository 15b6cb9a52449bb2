import { findDragon } from '@/data/dragons';
import { TROUPE_SITE } from '@/data/troupes';
import type { useT } from '@/i18n/intl';
import { type DragonClasse, TIERLIST_METHOD } from './classement';

type Textes = Pick<ReturnType<typeof useT>, 't' | 'tc'>;

export const nommer = (ids: readonly string[], { tc }: Textes) =>
  ids.map((id) => tc(`dragon.${id}.name`, findDragon(id)?.nameFr ?? id));

export const nomTroupe = (code: string, { t }: Textes) =>
  t(`common.troop.${TROUPE_SITE.get(code) ?? 'cavalerie'}`);

const RARETES = [
  ['Legendary', 2],
  ['Epic', 3],
  ['Rare', 4],
] as const;

/** What players ask about the ranking, answered from it. */
export function questions(classes: readonly DragonClasse[], textes: Textes) {
  const { t } = textes;
  const count = classes.length;
  const noms = nommer(
    classes.map(({ d }) => d.id),
    textes,
  );
  const qa: { q: string; a: string }[] = [];
  const poser = (n: 1 | 2 | 3 | 4 | 5 | 6, valeurs: Record<string, string | number>) =>
    qa.push({ q: t(`tier.faq.q${n}`), a: t(`tier.faq.a${n}`, { count, ...valeurs }) });
  function situer(classe: DragonClasse) {
    const place = classes.indexOf(classe);
    return { name: noms[place] ?? '', tier: classe.tier, rank: place + 1 };
  }

  const [a, b, c] = noms;
  if (a && b && c) poser(1, { a, b, c });
  for (const [rarete, n] of RARETES) {
    const premier = classes.find(({ d }) => d.rarity === rarete);
    if (premier) poser(n, situer(premier));
  }
  const meleys = classes.find(({ d }) => d.id === 'meleys');
  if (meleys?.bestTrio.length === 3)
    poser(5, {
      ...situer(meleys),
      trio: nommer(meleys.bestTrio, textes).join(' · '),
      troop: nomTroupe(meleys.bestTroop, textes),
    });
  const { level, stars, habits } = TIERLIST_METHOD;
  poser(6, { level, stars, habits });
  return qa;
}
