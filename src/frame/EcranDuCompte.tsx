import { Fragment, type ReactNode, useState } from 'react';
import { useAuth } from '@/core/auth';

/**
 * Starts a screen anew for another account: what somebody was writing there, or was told, isn't the next one's.
 * What a guest has begun goes along into their account, and a player who signs in again finds it as it was.
 */
export function EcranDuCompte({ children }: { children: ReactNode }) {
  const compte = useAuth().user?.id;
  const [tenu, setTenu] = useState({ compte, releves: 0 });
  if (compte && compte !== tenu.compte)
    setTenu({ compte, releves: tenu.releves + (tenu.compte === undefined ? 0 : 1) });
  return <Fragment key={tenu.releves}>{children}</Fragment>;
}
