import { Icon } from '@/ui';
import { useTheme } from '@/ui/theme';

/** Ends a card or a line that opens a page. */
export function Chevron({ couleur }: { couleur?: string }) {
  const { inkFaint } = useTheme();
  return <Icon name="chevronD" size={16} stroke={2.2} color={couleur ?? inkFaint} />;
}
