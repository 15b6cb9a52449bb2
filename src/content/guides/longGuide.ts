import { dateLongue } from '@/i18n/date';

/** In display order; the same in every language. */
export const GUIDE_SLUGS = ['placement', 'affinities', 'habits', 'stars', 'free-to-play'] as const;
type GuideSlug = (typeof GUIDE_SLUGS)[number];

/** The day of the guides' last update. */
export const GUIDES_DATE = '2026-09-24';

/** Shown in this order: paragraphs, a list, closing paragraphs. Only these three may hold inline marks. */
export type GuideSection = { h: string; p?: string[]; list?: string[]; after?: string[] };
export type GuideFaqEntry = { q: string; a: string };

export type LongGuide = {
  title: string;
  metaTitle: string;
  metaDesc: string;
  lead: string;
  sections: GuideSection[];
  faq: GuideFaqEntry[];
};

/** The long guides in one language, with the texts around them. */
export type GuidesDict = {
  ui: {
    eyebrow: string;
    hubTitle: string;
    hubLead: string;
    hubMetaTitle: string;
    hubMetaDesc: string;
    faq: string;
    ctaTitle: string;
    ctaBody: string;
    ctaButton: string;
    others: string;
    /** Holds `{date}`. */
    updated: string;
  };
  guides: Partial<Record<GuideSlug, LongGuide>>;
};

/** The guides that a language has, in display order. */
export const listerGuides = ({ guides }: GuidesDict) =>
  GUIDE_SLUGS.flatMap((slug) => (guides[slug] ? { slug, ...guides[slug] } : []));

export const findGuide = (dict: GuidesDict, slug: string) =>
  listerGuides(dict).find((guide) => guide.slug === slug);

export const ligneMiseAJour = ({ ui }: GuidesDict, locale: string) =>
  ui.updated.replace('{date}', dateLongue(GUIDES_DATE, locale));
