/*
 * Flattens twelve topic arrays into one default-exported list, so a consumer reads the English
 * articles from a single array without knowing how they are split by topic.
 */
import { armees } from './armees';
import { astuces } from './astuces';
import { boutique } from './boutique';
import { carte } from './carte';
import { combat } from './combat';
import { debuter } from './debuter';
import { dragons } from './dragons';
import { economie } from './economie';
import { progression } from './progression';
import { recherches } from './recherches';
import { recompenses } from './recompenses';
import { saisons } from './saisons';

/**
 * Order here is the order consumers iterate, and it deliberately differs from the alphabetical
 * imports above. Spreading keeps each topic's internal order and shares the article objects rather
 * than cloning them. Nothing removes duplicates, so two articles with the same id would both stay
 * in the list. A new topic needs both an import and a spread line; an import alone adds nothing to
 * the result.
 */
export default [
  ...debuter,
  ...dragons,
  ...combat,
  ...armees,
  ...progression,
  ...recherches,
  ...economie,
  ...recompenses,
  ...saisons,
  ...carte,
  ...astuces,
  ...boutique,
];
