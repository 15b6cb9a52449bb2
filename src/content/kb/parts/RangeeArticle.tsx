import { memo } from 'react';
import { ouvrir } from '@/core/liens';
import { Row } from '@/ui';
import type { ArticleSavoir } from '../article';
import { cleArticle } from '../consultation';

export const ouvrirArticle = (article: ArticleSavoir) => ouvrir(`/savoir/${cleArticle(article)}`);

type Props = { article: ArticleSavoir; avecTheme?: boolean };

/** A question that leads to its answer. A search that narrows leaves the rows that stay as they are. */
export const RangeeArticle = memo(function RangeeArticle({ article, avecTheme }: Props) {
  return (
    <Row
      titre={article.q}
      sous={avecTheme ? article.sub : undefined}
      onPress={() => ouvrirArticle(article)}
    />
  );
});
