/**
 * The router breaks one tie among our routes with `localeCompare`, for which a browser first sets up its collation:
 * 10 ms of the start. One of the two names begins with the other, so any order of letters gives the same answer.
 * This can go when the router compares them plainly.
 */
const plainRouteOrder = ({ template }) => ({
  visitor: {
    CallExpression(path, { filename }) {
      const { callee, arguments: others } = path.node;
      if (callee.property?.name !== 'localeCompare' || !filename?.endsWith('getStateFromPath-forks.js'))
        return;
      path.replaceWith(
        template.expression.ast`((a, b) => (a > b) - (a < b))(${callee.object}, ${others[0]})`,
      );
    },
  },
});

module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      // A worklet carries its own source for the phone's second thread; a browser has no use for it
      ['react-native-worklets/plugin', { omitNativeOnlyData: web }],
      ...(web ? [plainRouteOrder] : []),
    ],
  };
};
