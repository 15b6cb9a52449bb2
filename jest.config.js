const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
  // react-native-svg 15.16 still asks for a package that react-native 0.88 no longer brings
  '^@react-native/assets-registry/registry$': 'react-native-web/dist/cjs/modules/AssetRegistry',
};

const plugins = [require.resolve('./scripts/jest-import.js')];
const SCRIPTS = '\\.[jt]sx?$';
const [babelWeb, optionsWeb] = require('jest-expo/web/jest-preset').transform[SCRIPTS];
const [babelAndroid, optionsAndroid] = require('jest-expo/android/jest-preset').transform[SCRIPTS];

// the libraries of the interface that are not CommonJS
const transformIgnorePatterns = [
  '/node_modules/(?!(react-native|@react-native|expo|@expo|standard-navigation|lucide))',
];

module.exports = {
  // Starting the services takes some seconds, more on a busy machine
  testTimeout: 180_000,
  // A worker that holds nothing open still has its memory to give back, which can outlast Jest's half second
  workerGracefulExitTimeout: 10_000,
  projects: [
    {
      displayName: 'functions',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,services,pictures,scripts}/**/*.test.ts'],
      transform: {
        [SCRIPTS]: ['babel-jest', { presets: ['babel-preset-expo'], plugins }],
        '\\.webp$': '<rootDir>/scripts/jest-picture.js',
      },
      // modules that are not CommonJS: the settings of the build, and what the phone lacks of Intl
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/|@formatjs/)'],
      moduleNameMapper,
    },
    {
      displayName: 'views',
      preset: 'jest-expo/web',
      setupFiles: ['<rootDir>/scripts/jest-views.js'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest-patience.js'],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transform: {
        [SCRIPTS]: [babelWeb, { ...optionsWeb, plugins }],
        '\\.mjs$': ['babel-jest', { presets: ['babel-preset-expo'] }],
      },
      transformIgnorePatterns,
      moduleNameMapper,
    },
    {
      displayName: 'android',
      preset: 'jest-expo/android',
      // Reanimated's native half needs a phone: this picks the half that runs without one
      resolver: 'react-native-reanimated/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest-android.js'],
      testMatch: ['<rootDir>/src/**/*.phone.tsx'],
      transform: {
        [SCRIPTS]: [babelAndroid, { ...optionsAndroid, plugins }],
        '\\.mjs$': ['babel-jest', { presets: ['babel-preset-expo'] }],
      },
      transformIgnorePatterns,
      moduleNameMapper,
    },
  ],
};
