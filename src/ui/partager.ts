import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';
import type { Traduction } from '@/i18n/intl';
import { toast } from './calques/Toast';

type Message = { title: string; message: string };

/** Hands a message to another app. Where there is no share sheet it is copied, and a toast says so. */
export async function partager(message: Message, t: Traduction['t']) {
  try {
    await Share.share(message);
  } catch (erreur) {
    // a browser tells of a sheet that the player has closed as of a failure
    if (erreur instanceof Error && erreur.name === 'AbortError') return;
    if (await setStringAsync(message.message).catch(() => false)) toast(t('codes.copied'));
    else toast(t('plans.erreur'), 'erreur');
  }
}
