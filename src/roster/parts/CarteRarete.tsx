import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { DragonJoueur, Modifier } from '@/core/player';
import { COULEUR_RARETE, type DragonCatalogue } from '@/data/dragons';
import { Card } from '@/ui';

/** What both cards of a dragon's page take to edit the player's own. */
export type Edition = {
  d: DragonCatalogue;
  s: DragonJoueur;
  set: Modifier;
  /** Opened by every edit of a guest. */
  porte?: () => void;
  /** Nobody can own a dragon before its release. */
  sorti: boolean;
};

export function CarteRarete({ d, children }: { d: DragonCatalogue; children: ReactNode }) {
  const couleur = COULEUR_RARETE[d.rarity];
  return (
    <Card style={[styles.carte, { borderColor: `${couleur}33`, borderTopColor: couleur }]}>{children}</Card>
  );
}

const styles = StyleSheet.create({ carte: { gap: 14, borderTopWidth: 2 } });
