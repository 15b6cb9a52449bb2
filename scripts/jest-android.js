// What stands for the phone's native modules, where Jest's preset has nothing that works.

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// the app reads its own configuration, the router's part of it too
jest.mock('expo-constants', () => {
  const constantes = jest.requireActual('expo-constants');
  const { exp } = require('@expo/config').getConfig(process.cwd());
  const propres = Object.create(constantes.default, { expoConfig: { value: exp } });
  return { ...constantes, __esModule: true, default: propres };
});
jest.mock('expo-linking', () => ({
  ...jest.requireActual('expo-linking'),
  clearInitialURL: jest.fn(),
  getLinkingURL: jest.fn(() => null),
}));
// without its secure store the app keeps the session in the local one, which each test makes anew
jest.mock('expo-secure-store', () => ({
  deleteItemAsync: async () => {},
  getItemAsync: async () => null,
  setItemAsync: () => Promise.reject(new Error('no secure store')),
}));
jest.mock('expo-notifications', () => ({
  ...jest.requireActual('expo-notifications/build/NotificationChannelManager.types'),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  cancelScheduledNotificationAsync: async () => {},
  clearLastNotificationResponse: jest.fn(),
  getAllScheduledNotificationsAsync: async () => [],
  getLastNotificationResponse: jest.fn(() => null),
  getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  setNotificationChannelAsync: jest.fn(async () => null),
  setNotificationHandler() {},
}));

globalThis.IS_REACT_ACT_ENVIRONMENT = true;
