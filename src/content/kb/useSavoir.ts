import { useMemo } from 'react';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import type { ArticleSavoir } from './article';
import { ARTICLES } from './articles';
import type { CategorieSavoir } from './categories';
import { chercherMotCle, type IndexSavoir, indexer } from './consultation';

export type AccesSavoir = IndexSavoir & {
  traduit: boolean;
  /** `search` for a keyword of the guide. */
  motCle(mot: string): ArticleSavoir[];
  label(categorie: CategorieSavoir): string;
  blurb(categorie: CategorieSavoir): string;
};

/** The articles in the player's language; in a browser, `attente` stands for them until they are fetched. */
export function useSavoir() {
  const { locale, t } = useT();
  const { textes, ...attente } = useTextes(ARTICLES, locale);
  const savoir = useMemo((): AccesSavoir | undefined => {
    if (!textes) return undefined;
    const index = indexer(textes);
    const francais = indexer(ARTICLES.lire('fr').textes ?? textes);
    return {
      ...index,
      traduit: index !== francais,
      motCle: (mot) => chercherMotCle(index, francais, mot),
      label: ({ slug }) => t(`blog.cat.${slug}.label`),
      blurb: ({ slug }) => t(`blog.cat.${slug}.blurb`),
    };
  }, [textes, t]);
  return { savoir, attente };
}
