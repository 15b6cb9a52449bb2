module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      // A worklet carries its own source for the phone's second thread; a browser has no use for it
      ['react-native-worklets/plugin', { omitNativeOnlyData: web }],
    ],
  };
};
