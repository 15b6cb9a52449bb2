import { IconPath } from '@/ui';
import { useTheme } from '@/ui/theme';

/** The editor's own icons. As characters they would be thin, uneven, or missing from a phone's fonts. */
const TRACES = {
  fleche: 'M4 19C6 11 11 7 20 7M15.5 2.5 20 7l-4.5 4.5',
  parcours: 'M6.5 19a2 2 0 1 1-4 0 2 2 0 0 1 4 0h10a3.5 3.5 0 0 0 0-7h-9a3.5 3.5 0 0 1 0-7H21M18 2l3 3-3 3',
  zone: 'M4 7l8-4 9 5-2 11-13 2zM5 14l9.5-9.5M6.5 20.5 19.5 7.5M14 19.5l6-6',
  repere:
    'M12 22c-4-4.5-7-8.2-7-12.5a7 7 0 0 1 14 0c0 4.3-3 8-7 12.5zM14.5 9.5a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0z',
  main: 'M5 3l15 7.5-6.5 2.5-3 7zM13.5 13l6 6.5',
  annuler: 'M8.5 4.5 4 9l4.5 4.5M4 9h10.5a5.5 5.5 0 0 1 0 11H10',
  plein: 'M4 9V4h5M15 4h5v5M20 15v5h-5M9 20H4v-5',
};

type NomSymbole = keyof typeof TRACES;

export function Symbole({ nom, couleur, cote = 20 }: { nom: NomSymbole; couleur?: string; cote?: number }) {
  const { ink } = useTheme();
  return <IconPath d={TRACES[nom]} size={cote} color={couleur ?? ink} />;
}
