/** The rooms under src/, from the top. Each may import only those after it. */
const ROOMS = [
  'app',
  'screens',
  'widgets',
  'prompts',
  'notifications',
  'components',
  'links',
  'store',
  'analytics',
  'search',
  'network',
  '(config|helpers)',
  'navigation',
  'constants',
  'platform',
];

/**
 * Regular expression pieces, each set after `^node_modules/` further down. The closing slash ends
 * a package's name, so the last one spares `expo-image` but still catches a package such as
 * `expo-image-picker`.
 */
const OUTSIDE_SERVICES = [
  '@react-native-firebase/',
  '@bugsnag/',
  '@microsoft/',
  '@google/',
  '@react-native-async-storage/',
  '@lottiefiles/',
  'algoliasearch/',
  'lottie-react-native/',
  'pdfjs-dist/',
  'react-native-(adjust|fbsdk-next|google-mobile-ads|moengage|webview)/',
  'react-native-(otp-verify|pdf-renderer|recaptcha-that-works)/',
  'expo-(?!(image|linear-gradient)/)',
];

const rule = (name, from, to) => ({ name, severity: 'error', from, to });

/**
 * `slice(1)` leaves the top room without a rule and shifts the count by one, so `place + 1` rooms
 * lie above each room. For `widgets`, `place` is 1 and the forbidden targets are `app` and
 * `screens`. The `$1` in the screens rule is the folder caught by the `from` path, so a screen may
 * import from its own folder. A circle with a type-only import in it is let through.
 */
export default {
  forbidden: [
    ...ROOMS.slice(1).map((room, place) =>
      rule(
        'imports-point-down',
        { path: `^src/${room}/` },
        { path: `^src/(${ROOMS.slice(0, place + 1).join('|')})/` },
      ),
    ),
    rule(
      'no-feature-imports-another',
      { path: '^src/screens/([^/]+)/' },
      { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    ),
    rule(
      'outside-services-only-in-platform',
      { pathNot: '^src/platform/' },
      { path: OUTSIDE_SERVICES.map((name) => `^node_modules/${name}`) },
    ),
    rule('no-circles', {}, { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } }),
    rule('no-missing-modules', {}, { couldNotResolve: true, path: '^(@/|\\.)' }),
  ],
  options: {
    parser: 'swc',
    exclude: '\\.test\\.tsx?$',
    doNotFollow: 'node_modules',
    webpackConfig: { fileName: 'tools/import-aliases.cjs' },
    enhancedResolveOptions: { exportsFields: ['exports'], conditionNames: ['import', 'require', 'default'] },
  },
};
