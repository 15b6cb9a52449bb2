// A browser tab shows no notification of the app, and says so: the permission can't be read, and nothing is
// scheduled.

const indisponible = async (): Promise<never> => {
  throw new Error('no notifications in a browser');
};

export const getPermissionsAsync = indisponible;
export const requestPermissionsAsync = indisponible;
export const getExactAlarmPermissionsAsync = indisponible;
export const requestExactAlarmPermissionsAsync = indisponible;
export const scheduleNotificationAsync = indisponible;
export const getExpoPushTokenAsync = indisponible;

export const estTelephone = () => false;
export const projetPush = (): string | undefined => undefined;

export const AndroidImportance = {};
export const addNotificationResponseReceivedListener = () => ({ remove() {} });
export const cancelScheduledNotificationAsync = async () => {};
export const clearLastNotificationResponse = () => {};
export const getAllScheduledNotificationsAsync = async () => [];
export const getLastNotificationResponse = () => null;
export const setNotificationChannelAsync = async () => null;
export const setNotificationHandler = () => {};
