/** One question of the knowledge base with its answer. */
export interface ArticleSavoir {
  /** Unique within its category only: an article is named by `cat` and `id` together. */
  id: string;
  /** Slug of its category. */
  cat: string;
  /** Its sub-theme, shown as it stands. Articles are grouped by this very text. */
  sub: string;
  /** The question, in plain text. */
  q: string;
  /** The answer, in the light Markdown that `MarkdownLite` draws, without headings or links. */
  a: string;
  /** Further words by which a search finds it. */
  tags: readonly string[];
}
