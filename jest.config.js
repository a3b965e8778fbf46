/*
 * Runs the unit tests as two projects, told apart by file ending: .test.ts as logic in plain Node,
 * with react-native replaced by its web version, and .test.tsx as screens under the jest-expo
 * preset. Both share the roots, resolver and setup file.
 */
import expoPreset from 'jest-expo/jest-preset.js';

const shared = {
  roots: ['<rootDir>/src'],
  resolver: '<rootDir>/test/resolver.cjs',
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
};

/**
 * The first matching pattern wins, so '@/logo.svg' becomes the asset stub and not a path in src.
 * The phones' configuration uses these aliases too.
 */
export const aliases = {
  '\\.(svg|png|jpg|ttf|mp4)$': '<rootDir>/test/asset.ts',
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@test/(.*)$': '<rootDir>/test/$1',
  // The preset would follow tsconfig.json to its declarations.
  '^react-native-reanimated-carousel$': '<rootDir>/node_modules/react-native-reanimated-carousel/src',
};

/**
 * Packages in node_modules that Babel has to compile for the screens. The names are put into the
 * preset's '(?!(' group, which lists the exceptions to what is ignored.
 */
const untranspiled = 'algoliasearch|@algolia|react-redux|redux|@shopify|@noble|simple-icons';

export default {
  testTimeout: 20_000,
  // On a busy machine a worker that has ended its script takes up to a second more to be gone.
  workerGracefulExitTimeout: 5000,
  projects: [
    {
      ...shared,
      displayName: 'logic',
      testMatch: ['**/*.test.ts'],
      testEnvironment: 'node',
      transform: {
        '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'], caller: { platform: 'web' } }],
      },
      transformIgnorePatterns: ['/node_modules/(?!(@noble|@react-navigation|expo))'],
      moduleNameMapper: {
        ...aliases,
        '^react-native$': 'react-native-web',
        '^react-native-web/dist/(?!cjs/)(.*)$': 'react-native-web/dist/cjs/$1',
      },
      globals: { __DEV__: false },
    },
    {
      ...shared,
      displayName: 'screens',
      preset: 'jest-expo',
      setupFiles: ['<rootDir>/test/native-libraries.ts'],
      testMatch: ['**/*.test.tsx'],
      transformIgnorePatterns: expoPreset.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${untranspiled}|`),
      ),
      moduleNameMapper: aliases,
    },
  ],
};
