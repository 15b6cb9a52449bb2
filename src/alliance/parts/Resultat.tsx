/*
 * Shows an action's message in one colour for success and another for failure, and nothing while
 * there is none.
 */
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

export type Issue = { ok: boolean; texte: string };

/** How the last action ended. */
export function Resultat({ de }: { de: Issue | null }) {
  const { hx, neg } = useTheme();
  return (
    de && (
      <Txt v="smallB" role="status" color={de.ok ? hx('2F6B3E') : neg}>
        {de.texte}
      </Txt>
    )
  );
}
