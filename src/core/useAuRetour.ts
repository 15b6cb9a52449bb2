import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useAuth } from '@/core/auth';

/**
 * Acts each time the screen is in front again, and not before a save under way has ended: the services learn some
 * things, such as a player's server, from the cloud copy.
 */
export function useAuRetour(action: () => void) {
  const { saving } = useAuth();
  const pret = useIsFocused() && !saving;
  const etaitPret = useRef(pret);
  useEffect(() => {
    if (pret && !etaitPret.current) action();
    etaitPret.current = pret;
  });
}
