import { useAuth } from '@/core/auth';
import { Notice, Press } from '@/ui';

/** Tells a guest why nothing can be entered; nothing for a signed-in player. */
export function BandeauCompte({ texte, ouvrirPorte }: { texte: string; ouvrirPorte: () => void }) {
  const { ready, user } = useAuth();
  if (!ready || user) return null;
  return (
    <Press retour="selection" onPress={ouvrirPorte}>
      <Notice ton="or">{texte}</Notice>
    </Press>
  );
}
