import androidPreset from 'jest-expo/android/jest-preset.js';
import iosPreset from 'jest-expo/ios/jest-preset.js';
import { aliases } from './jest.config.js';
import { NATIVE_PHONES } from './tools/capacity.ts';

// Left out: what belongs to the root, and the resolver of snapshots, which cannot be compiled like the rest.
function project(system, { snapshotResolver, watchPlugins, passWithNoTests, ...preset }) {
  const [scripts, [babel, options]] = Object.entries(preset.transform).find(([, [, given]]) => given?.caller);
  return {
    ...preset,
    displayName: system,
    testMatch: ['<rootDir>/e2e/phones/*.test.tsx'],
    resolver: '<rootDir>/e2e/phones/resolver.cjs',
    setupFiles: [...preset.setupFiles, '<rootDir>/test/native-libraries.ts'],
    moduleNameMapper: { ...aliases, ...preset.moduleNameMapper },
    transform: {
      ...preset.transform,
      [scripts]: [babel, { ...options, plugins: ['./e2e/phones/import-as-require.cjs'] }],
    },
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
  // Every stop loads the app anew, and not all of the last one is freed.
  workerIdleMemoryLimit: '800MB',
  // The libraries' hints for developers; an error fails its stop.
  silent: true,
  maxWorkers: NATIVE_PHONES,
  projects: [project('ios', iosPreset), project('android', androidPreset)],
};
