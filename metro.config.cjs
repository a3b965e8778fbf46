const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.blockList = [config.resolver.blockList, /[\\/]\.build[\\/]/].flat();

// Escaped, Arabic takes three times the room.
config.transformer.minifierConfig.output.ascii_only = false;

// A module runs when something of it is first used, as in React Native's own configuration. So the route table can
// import every screen. What a screen is made of runs with it: the first ones are loaded while the splash still shows.
const loadedWithItsScreen = ['screens', 'widgets', 'components']
  .map((folder) => join(__dirname, 'src', folder))
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, file)));
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: false,
    inlineRequires: { blockList: Object.fromEntries(loadedWithItsScreen.map((file) => [file, true])) },
  },
});

const REDIRECTS = new Map([
  // The gallery is built like the app, from another entry.
  ['@/app/entry', process.env.OTHER_ENTRY],
  // Phones take its source anyway. Its browser build has worklets of an older format, some of which never run.
  [
    'react-native-reanimated-carousel',
    `${__dirname}/node_modules/react-native-reanimated-carousel/src/index.tsx`,
  ],
]);

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, REDIRECTS.get(name) || name, platform);

module.exports = config;
