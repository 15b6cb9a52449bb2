import type { ComponentProps } from 'react';
import { borner } from '@/core/borner';
import { plusLongMot } from '@/i18n/typographie';
import { Txt } from '@/ui';

/** The names that outrun a portrait on a small phone, with the places where they may break. */
const CESURES = new Map(
  [
    'Dämme-rungs-jägerin',
    'Desgarra-sombras',
    'Donner-schlag',
    'Mond-tänzerin',
    'Rauch-schwanz',
    'Schatten-lied',
    'Schatten-riss',
    'Sternen-schauer',
  ].map((nom) => [nom.replaceAll('-', ''), nom.replaceAll('-', '\u00ad')]),
);

type Props = Omit<ComponentProps<typeof Txt>, 'children'> & {
  children: string;
  /** How many letters of the given `size` the place holds on a small phone: a longer word is set smaller. */
  largeur?: number;
};

/** A dragon's name in a narrow place: one that doesn't fit takes a hyphen between its parts. */
export function NomSerre({ children: nom, size, largeur = Infinity, ...reste }: Props) {
  const secable = CESURES.get(nom);
  const part = borner(largeur / plusLongMot(nom), 0.8, 1);
  return (
    // Android ignores soft hyphens unless it may hyphenate
    <Txt android_hyphenationFrequency={secable ? 'normal' : 'none'} size={size && size * part} {...reste}>
      {secable ?? nom}
    </Txt>
  );
}
