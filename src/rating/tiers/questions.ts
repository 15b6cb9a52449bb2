import type { Traduction } from '@/i18n/intl';
import { nomTroupe, trioTexte } from '../formations/questions';
import { type DragonClasse, TIERLIST_METHOD } from './classement';

const RARETES = [
  ['Legendary', 2],
  ['Epic', 3],
  ['Rare', 4],
] as const;

/** What players ask about the ranking, answered from it. */
export function questions(classes: readonly DragonClasse[], t: Traduction['t'], nom: (id: string) => string) {
  const count = classes.length;
  const noms = classes.map(({ d }) => nom(d.id));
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
      trio: trioTexte(meleys.bestTrio, nom),
      troop: nomTroupe(t, meleys.bestTroop),
    });
  const { level, stars, habits } = TIERLIST_METHOD;
  poser(6, { level, stars, habits });
  return qa;
}
