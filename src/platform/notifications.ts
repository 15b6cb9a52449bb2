import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { PROJET_PUSH } from '@/core/config';

export {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  getAllScheduledNotificationsAsync,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

/** An emulator has no push service. */
export const estTelephone = () => Device.isDevice;

/** The push project that is set, else the one that a build service has written into the app. */
export const projetPush = (): string | undefined =>
  PROJET_PUSH || (Constants.expoConfig?.extra?.eas?.projectId ?? Constants.easConfig?.projectId);
