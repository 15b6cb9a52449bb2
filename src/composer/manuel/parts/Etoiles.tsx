import { borner } from '@/core/borner';
import { Txt } from '@/ui';

export function Etoiles({ n, taille = 12 }: { n: number; taille?: number }) {
  const forme = { fontSize: taille, lineHeight: taille + 4, letterSpacing: -0.5 };
  const etoiles = (combien: number) => '★'.repeat(borner(combien, 0, 5));
  return (
    <Txt numberOfLines={1} color="#C9921F" style={forme}>
      {etoiles(n)}
      <Txt color="#D4491F" style={forme}>
        {etoiles(n - 5)}
      </Txt>
    </Txt>
  );
}
