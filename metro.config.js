const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** What libraries import and a browser never runs. The first script has a limit: see `npm run bench`. */
const UNUSED = {
  '@supabase/realtime-js': { type: 'sourceFile', filePath: require.resolve('./scripts/unused-clients.js') },
  '@supabase/storage-js': { type: 'sourceFile', filePath: require.resolve('./scripts/unused-clients.js') },
  // a check that only a development build makes; it brings all of semver
  'react-native-reanimated/scripts/validate-worklets-version': { type: 'empty' },
};

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && !context.dev && Object.hasOwn(UNUSED, name)
    ? UNUSED[name]
    : context.resolveRequest(context, name, platform);

module.exports = config;
