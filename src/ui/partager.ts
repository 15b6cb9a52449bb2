import { Platform, Share } from 'react-native';
import { toast } from './Toast';

type Message = { title: string; message: string };

/** Hands a message to another app. A browser without a share sheet copies it, and says so with `copie`. */
export async function partager(message: Message, copie: string) {
  try {
    if (Platform.OS !== 'web' || typeof navigator.share === 'function') await Share.share(message);
    else {
      await navigator.clipboard.writeText(message.message);
      toast(copie);
    }
  } catch {
    // the player has closed the sheet
  }
}
