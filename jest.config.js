const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
  // react-native-svg 15.16 still asks for a package that react-native 0.88 no longer brings
  '^@react-native/assets-registry/registry$': 'react-native-web/dist/cjs/modules/AssetRegistry',
};

const plugins = [require.resolve('./scripts/jest-import.js')];
const SCRIPTS = '\\.[jt]sx?$';
const [babelWeb, optionsWeb] = require('jest-expo/web/jest-preset').transform[SCRIPTS];

module.exports = {
  // Starting the services takes some seconds, more on a busy machine
  testTimeout: 180_000,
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
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transform: {
        [SCRIPTS]: [babelWeb, { ...optionsWeb, plugins }],
        '\\.mjs$': ['babel-jest', { presets: ['babel-preset-expo'] }],
      },
      transformIgnorePatterns: [
        '/node_modules/(?!(react-native|@react-native|expo|@expo|@shopify/flash-list|standard-navigation|lucide))',
      ],
      moduleNameMapper,
    },
  ],
};
