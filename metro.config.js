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

// The kit's entry evaluates a widget when it is first drawn, not all of them at the start. The bundler only
// takes the list of the files that it is to leave as they are: every other one.
const KIT = require.resolve('./src/ui/index.ts');
const blockList = new Proxy({}, { has: (_, file) => file !== KIT });
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: { blockList } } };
};

module.exports = config;
