import { Txt } from '@/ui';

export const ROUGE_CLAIR = '#FFB4A8';

/** An error or a warning on a surface that is dark in both themes. */
export function Alerte({ children }: { children: string }) {
  return (
    <Txt v="small" color={ROUGE_CLAIR} accessibilityRole="alert">
      {children}
    </Txt>
  );
}
