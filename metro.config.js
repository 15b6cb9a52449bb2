const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const SOURCES = join(__dirname, 'src/');
const EMPTY_APP = require.resolve('./scripts/bench/main.tsx');
const UNUSED_CLIENTS = { type: 'sourceFile', filePath: require.resolve('./scripts/unused-clients.js') };

/**
 * What a browser's build puts in the place of a library's files, by the end of the name that other files ask for.
 * The first script has a limit: see `npm run bench`.
 */
const REPLACED = {
  '@supabase/realtime-js': UNUSED_CLIENTS,
  '@supabase/storage-js': UNUSED_CLIENTS,
  // a check that only a development build makes; it brings all of semver
  'react-native-reanimated/scripts/validate-worklets-version': { type: 'empty' },
  '/getStateFromPath': { type: 'sourceFile', filePath: require.resolve('./src/frame/routesCandidates.ts') },
};
const neverAsked = new Set(Object.keys(REPLACED));

config.resolver.resolveRequest = (context, name, platform) => {
  // `npm run bench` builds its empty app as the app itself is built, but for the entry
  if (process.env.EMPTY_APP && name === './src/main.tsx') return { type: 'sourceFile', filePath: EMPTY_APP };
  // first, so that a replaced file which is gone ends the build
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web' || context.dev) return found;
  const target = Object.keys(REPLACED).find((end) => name.endsWith(end));
  if (!target || context.originModulePath === REPLACED[target].filePath) return found;
  neverAsked.delete(target);
  return REPLACED[target];
};

const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, before, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'web' && !dev && entry.startsWith(SOURCES) && neverAsked.size)
    throw new Error(`metro.config.js replaces what no file asks for any more: ${[...neverAsked].join(', ')}`);
  return customSerializer(entry, before, graph, options);
};

// An import is evaluated when it is first used, not at the start: in a browser all of the app's own, on a phone
// those of the kit's entry. The bundler only takes the list of the files that it is to leave as they are.
const KIT = require.resolve('./src/ui/index.ts');
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, build, ...rest) => {
  const options = await getTransformOptions(entries, build, ...rest);
  const deferred = (file) =>
    build.platform === 'web' ? file.startsWith(SOURCES) || file === EMPTY_APP : file === KIT;
  const blockList = new Proxy({}, { has: (_, file) => !deferred(file) });
  return { ...options, transform: { ...options.transform, inlineRequires: { blockList } } };
};

module.exports = config;
