/** The chosen territories, in the order in which they were picked: one at most, unless `multiple`. */
export type Selection = { multiple: boolean; choisis: number[] };

export const AUCUNE: Selection = { multiple: false, choisis: [] };

/** A tap on a territory, or (null) beside all of them. */
export function toucher(selection: Selection, i: number | null): Selection {
  const { multiple, choisis } = selection;
  if (!multiple) return { multiple, choisis: i === null ? [] : [i] };
  if (i === null) return selection;
  return {
    multiple,
    choisis: choisis.includes(i) ? choisis.filter((autre) => autre !== i) : [...choisis, i],
  };
}

/** A hit of the search never takes a territory out. */
export const trouver = (selection: Selection, i: number) =>
  selection.choisis.includes(i) ? selection : toucher(selection, i);

export const basculer = ({ choisis }: Selection, multiple: boolean): Selection => ({
  multiple,
  choisis: multiple ? choisis : [],
});

/** Several territories that have got their holder leave the list; a single one stays, to show it. */
export const apresChangement = (selection: Selection, donnes: readonly number[]): Selection =>
  selection.multiple
    ? { ...selection, choisis: selection.choisis.filter((i) => !donnes.includes(i)) }
    : selection;
