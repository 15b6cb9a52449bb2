import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

export type Retour = 'aucun' | 'selection' | 'leger' | 'moyen' | 'succes' | 'erreur';

async function jouer(retour: Retour) {
  switch (retour) {
    case 'selection':
      return selectionAsync();
    case 'leger':
      return impactAsync(ImpactFeedbackStyle.Light);
    case 'moyen':
      return impactAsync(ImpactFeedbackStyle.Medium);
    case 'succes':
      return notificationAsync(NotificationFeedbackType.Success);
    case 'erreur':
      return notificationAsync(NotificationFeedbackType.Error);
  }
}

/** Asks for a haptic and does not wait for it. A phone that refuses is left in peace. */
export function vibrer(retour: Retour = 'leger') {
  jouer(retour).catch(() => {});
}
