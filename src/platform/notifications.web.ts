import type * as Telephone from './notifications';

// A browser tab shows no notification of the app: what is asked for is remembered until the page goes away,
// so that the screens behave as on a phone.

type Demande = Parameters<typeof Telephone.scheduleNotificationAsync>[0];

const prevues = new Map<string, Demande>();
let permise = false;
let numero = 0;

const permission = () => ({
  granted: permise,
  canAskAgain: true,
  status: permise ? 'granted' : 'undetermined',
  expires: 'never',
});

export const estTelephone = () => false;
export const projetPush = (): string | undefined => undefined;

export const getPermissionsAsync = async () => permission();
export async function requestPermissionsAsync() {
  permise = true;
  return permission();
}

export async function scheduleNotificationAsync(demande: Demande): Promise<string> {
  const id = `web-${++numero}`;
  if (demande.trigger && 'date' in demande.trigger) prevues.set(id, demande);
  return id;
}
export const getAllScheduledNotificationsAsync = async () =>
  [...prevues].map(([identifier, { content, trigger }]) => ({ identifier, content, trigger }));
export async function cancelScheduledNotificationAsync(id: string) {
  prevues.delete(id);
}

export const getExpoPushTokenAsync = async (): Promise<never> => {
  throw new Error('no push service');
};
export const addNotificationResponseReceivedListener = () => ({ remove() {} });
export const getLastNotificationResponse = () => null;
export const setNotificationChannelAsync = async () => null;
export const setNotificationHandler = () => {};
export const clearLastNotificationResponse = () => {};
export const AndroidImportance = {};
