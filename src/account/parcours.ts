import { champs } from '@/core/lecture';
import { ecrireTexte, lireJson } from '@/core/store';

/** The groups of sections, in the order in which the account shows them. */
export const GROUP_LABEL = {
  dragons: 'Mes dragons',
  reliques: 'Reliques précieuses',
  ameliorations: 'Améliorations',
} as const;

export type GroupeId = keyof typeof GROUP_LABEL;

/** What the player fills in, and where. */
export const SECTIONS = [
  { id: 'dragons', group: 'dragons', href: '/fosse/composer', label: 'Mes dragons' },
  {
    id: 'reliques_chateau',
    group: 'reliques',
    href: '/reliques?tab=realm',
    label: 'Reliques · Expansion de royaume',
  },
  {
    id: 'reliques_dragon',
    group: 'reliques',
    href: '/reliques?tab=dragon',
    label: 'Reliques · Croissance de dragon',
  },
  {
    id: 'amelio_infra',
    group: 'ameliorations',
    href: '/ameliorations?b=infra',
    label: 'Améliorations · Infrastructure',
  },
  {
    id: 'amelio_tactiques',
    group: 'ameliorations',
    href: '/ameliorations?b=tactiques',
    label: 'Améliorations · Tactiques de guerre',
  },
  {
    id: 'amelio_soins',
    group: 'ameliorations',
    href: '/ameliorations?b=soins',
    label: 'Améliorations · Soins de dragon',
  },
] as const;

export type SectionId = (typeof SECTIONS)[number]['id'];

/** The order of the guided journey: the roster, the longest to fill in, comes last. */
export const JOURNEY = [
  'reliques_chateau',
  'reliques_dragon',
  'amelio_infra',
  'amelio_tactiques',
  'amelio_soins',
  'dragons',
] as const satisfies readonly SectionId[];

/** When each section was last confirmed. It may hold ids of other versions, which stay. */
export type SectionsValidees = Partial<Record<string, number>>;

const CLE = 'df_progress_v1';

export const readProgress = () => champs(lireJson<unknown>(CLE, null)) as SectionsValidees;

export const isValidated = (id: SectionId, progres = readProgress()) => Boolean(progres[id]);

/** Confirms a section. Telling the holders of the record is up to the caller. */
export function validateSection(id: SectionId, time = Date.now()): SectionsValidees {
  const progres = { ...readProgress(), [id]: time };
  ecrireTexte(CLE, JSON.stringify(progres));
  return progres;
}

function pourcent(sections: readonly { id: SectionId }[], progres: SectionsValidees): number {
  const faites = sections.filter(({ id }) => isValidated(id, progres)).length;
  return sections.length && Math.round((faites / sections.length) * 100);
}

export const groupPercent = (groupe: GroupeId, progres = readProgress()) =>
  pourcent(
    SECTIONS.filter(({ group }) => group === groupe),
    progres,
  );

export const overallPercent = (progres = readProgress()) => pourcent(SECTIONS, progres);

export const allValidated = (progres = readProgress()) => nextSection(progres) === null;

/** The first section of the journey that isn't confirmed. */
export const nextSection = (progres = readProgress()): SectionId | null =>
  JOURNEY.find((id) => !isValidated(id, progres)) ?? null;

/** Opens a section so that confirming it leads on to the next one. */
export function lienParcours(id: SectionId): string {
  const href = SECTIONS.find((section) => section.id === id)?.href ?? '/compte';
  return `${href}${href.includes('?') ? '&' : '?'}parcours=1`;
}
