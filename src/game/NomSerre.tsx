import type { ComponentProps } from 'react';
import { Txt } from '@/ui';

/** The names that outrun a portrait on a small phone, with the places where they may break. */
const CESURES = new Map(
  [
    'Dämme-rungs-jägerin',
    'Donner-schlag',
    'Mond-tänzerin',
    'Rauch-schwanz',
    'Schatten-lied',
    'Schatten-riss',
    'Sternen-schauer',
  ].map((nom) => [nom.replaceAll('-', ''), nom.replaceAll('-', '\u00ad')]),
);

type Props = Omit<ComponentProps<typeof Txt>, 'children'> & { children: string };

/** A dragon's name in a narrow place: one that doesn't fit takes a hyphen between its parts. */
export function NomSerre({ children: nom, ...reste }: Props) {
  const secable = CESURES.get(nom);
  return (
    // Android ignores soft hyphens unless it may hyphenate
    <Txt android_hyphenationFrequency={secable ? 'normal' : 'none'} {...reste}>
      {secable ?? nom}
    </Txt>
  );
}
