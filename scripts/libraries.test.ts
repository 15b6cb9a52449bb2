import { readFileSync } from 'node:fs';
import { join } from 'node:path';

// What neither a build nor a journey would miss: it shows on a phone, or in looks and speed alone
test.each([
  ['i18n/textes', 'expo/src/async-require/asyncRequireModule.ts', 'promise._result = ret;'],
  ['ui/page/clavier', 'react-native/ReactCommon/react/renderer/dom/DOM.cpp', 'insert(0, "RN:")'],
  [
    'ui/page/clavier',
    'react-native/src/private/components/modal/specs/RCTModalHostViewNativeComponent.js',
    "'ModalHostView'",
  ],
  ['public/index.html', 'expo-image/build/web/ImageWrapper.js', '_jsx("img"'],
  ['public/index.html', 'react-native-web/dist/exports/TextInput/index.js', "'textarea'"],
  ['metro.config.js', 'metro/src/lib/transformHelpers.js', '(path in inlineRequires.blockList)'],
])('%s rests on what %s says', (_, file, words) => {
  expect(readFileSync(join(__dirname, '../node_modules', file), 'utf8')).toContain(words);
});
