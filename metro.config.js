const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** What libraries import and a browser never runs. The first script has a limit: see `npm run bench`. */
const UNUSED = {
  '@supabase/realtime-js': { type: 'sourceFile', filePath: require.resolve('./scripts/unused-clients.js') },
  '@supabase/storage-js': { type: 'sourceFile', filePath: require.resolve('./scripts/unused-clients.js') },
  // a check that only a development build makes; it brings all of semver
  'react-native-reanimated/scripts/validate-worklets-version': { type: 'empty' },
};

const CANDIDATES = require.resolve('./src/frame/routesCandidates.ts');

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && !context.dev) {
    if (Object.hasOwn(UNUSED, name)) return UNUSED[name];
    if (name.endsWith('/getStateFromPath') && context.originModulePath !== CANDIDATES)
      return { type: 'sourceFile', filePath: CANDIDATES };
  }
  return context.resolveRequest(context, name, platform);
};

// An import is evaluated when it is first used, not at the start: in a browser all of the app's own, on a phone
// those of the kit's entry. The bundler only takes the list of the files that it is to leave as they are.
const KIT = require.resolve('./src/ui/index.ts');
const SOURCES = join(__dirname, 'src/');
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, build, ...rest) => {
  const options = await getTransformOptions(entries, build, ...rest);
  const deferred = (file) => (build.platform === 'web' ? file.startsWith(SOURCES) : file === KIT);
  const blockList = new Proxy({}, { has: (_, file) => !deferred(file) });
  return { ...options, transform: { ...options.transform, inlineRequires: { blockList } } };
};

module.exports = config;
