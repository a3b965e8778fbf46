const resolveForReanimated = require('react-native-reanimated/jest/resolver.js');

// Tests run the browser side of our platform modules: `./push` is push.ts, never push.native.ts.
module.exports = (request, options) => {
  const isOurs = /^[./]/.test(request) && !options.basedir.includes('node_modules');
  const extensions = options.extensions?.filter((ending) => !/^\.(native|ios|android)\./.test(ending));
  return resolveForReanimated(request, isOurs ? { ...options, extensions } : options);
};
