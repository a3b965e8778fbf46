import androidPreset from 'jest-expo/android/jest-preset.js';
import iosPreset from 'jest-expo/ios/jest-preset.js';
import { aliases } from './jest.config.js';

/** Jest runs the tests of one file in turn, so each system's stops are dealt out to several projects. */
const SHARES = 3;

function project(system, preset, place) {
  const [scripts, [babel, options]] = Object.entries(preset.transform).find(([, [, given]]) => given?.caller);
  return {
    displayName: `${system} ${place + 1}`,
    preset: `jest-expo/${system}`,
    testMatch: [`<rootDir>/e2e/phones/${place === 0 ? '*' : 'tour'}.test.tsx`],
    globals: { SHARE: { place, of: SHARES } },
    resolver: '<rootDir>/e2e/phones/resolver.cjs',
    setupFiles: ['<rootDir>/test/native-libraries.ts'],
    moduleNameMapper: aliases,
    transform: { [scripts]: [babel, { ...options, plugins: ['./e2e/phones/import-as-require.cjs'] }] },
    // Like the phones' bundler it compiles every package, but for the tools of the test itself.
    transformIgnorePatterns: [
      '/node_modules/(react|react-reconciler|test-renderer|@babel|@jridgewell|@testing-library|babel-.*|@react-native/babel-preset)/',
    ],
  };
}

export default {
  // With an empty cache the first stop waits for all of the app to be compiled.
  testTimeout: 300_000,
  workerGracefulExitTimeout: 5000,
  projects: Object.entries({ ios: iosPreset, android: androidPreset }).flatMap(([system, preset]) =>
    Array.from({ length: SHARES }, (_, place) => project(system, preset, place)),
  ),
};
