/** The objectives guide in one language. Slugs, keys, icons, accents and tags are the French ones in all. */
export type GuideData = {
  GUIDE: readonly GuideCategory[];
  SITUATIONS: readonly GuideSituation[];
  GLOSSARY: Readonly<Record<string, GuideTerm>>;
  SOURCE_META: Readonly<Record<string, GuideSource>>;
};

export type GuideCategory = {
  slug: string;
  label: string;
  icon: string;
  blurb: string;
  accent: string;
  objectives: readonly GuideObjective[];
};

export type GuideObjective = {
  slug: string;
  label: string;
  /** May hold bold runs, as an option's intro may: every other text is plain. */
  intro: string;
  /** Keys of the glossary. */
  terms?: readonly string[];
  /** What to search the knowledge base for. */
  tags?: readonly string[];
  levers: readonly GuideLever[];
  refine?: GuideRefine;
};

export type GuideLever = {
  name: string;
  /** A key of `SOURCE_META`. */
  source: string;
  effect: string;
  /** A place of the game, or the quoted label of another category or objective. */
  where: string;
  kind: 'direct' | 'bonus';
};

export type GuideRefine = { question: string; options: readonly GuideRefineOption[] };
export type GuideRefineOption = {
  slug: string;
  label: string;
  intro?: string;
  levers: readonly GuideLever[];
};

export type GuideSituation = {
  slug: string;
  label: string;
  icon: string;
  hook: string;
  steps: readonly GuideStep[];
  note?: string;
};

export type GuideStep = { text: string; to?: { cat: string; obj: string } | { href: string; label: string } };
export type GuideTerm = { term: string; what: string };
export type GuideSource = { label: string; icon: string };

type Categories = GuideData['GUIDE'];

export const ACCUEIL_GUIDE = '/guide';
export const cheminSituation = (slug: string) => `/guide/situation/${slug}`;
export const cheminObjectif = (cat: string, obj: string) => `/guide/${cat}/${obj}`;

export const findCatIn = (categories: Categories, cat: string) => categories.find(({ slug }) => slug === cat);

export const findObjectiveIn = (categories: Categories, cat: string, obj: string) =>
  findCatIn(categories, cat)?.objectives.find(({ slug }) => slug === obj);

export const objectiveCount = ({ GUIDE }: GuideData) => GUIDE.flatMap(({ objectives }) => objectives).length;

/** A language's tables over the French ones, each taken whole. Without categories its file counts for nothing. */
export function fondre(traduit: Partial<GuideData>, francais: GuideData): GuideData {
  if (!Array.isArray(traduit.GUIDE) || traduit.GUIDE.length === 0) return francais;
  return {
    GUIDE: traduit.GUIDE,
    SITUATIONS: Array.isArray(traduit.SITUATIONS) ? traduit.SITUATIONS : francais.SITUATIONS,
    GLOSSARY: traduit.GLOSSARY ?? francais.GLOSSARY,
    SOURCE_META: traduit.SOURCE_META ?? francais.SOURCE_META,
  };
}

/** An objective and its category, each in French where the language lacks it. */
export function trouverObjectif(guide: GuideData, francais: GuideData, cat: string, obj: string) {
  const categorie = findCatIn(guide.GUIDE, cat) ?? findCatIn(francais.GUIDE, cat);
  const objectif = findObjectiveIn(guide.GUIDE, cat, obj) ?? findObjectiveIn(francais.GUIDE, cat, obj);
  return categorie && objectif && { categorie, objectif };
}

export const trouverSituation = (guide: GuideData, francais: GuideData, slug: string) =>
  [...guide.SITUATIONS, ...francais.SITUATIONS].find((situation) => situation.slug === slug);

/** Where a step leads. The label is missing when the language lacks the objective. */
export function lienEtape(
  { to }: GuideStep,
  categories: Categories,
): { href: string; label?: string } | undefined {
  if (!to || 'href' in to) return to;
  return { href: cheminObjectif(to.cat, to.obj), label: findObjectiveIn(categories, to.cat, to.obj)?.label };
}
