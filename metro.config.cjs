const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('wasm');
config.resolver.blockList = [config.resolver.blockList, /[\\/]\.build[\\/]/].flat();

// Escaped, Arabic takes three times the room.
config.transformer.minifierConfig.output.ascii_only = false;

// The gallery is built like the app, from another entry.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, (name === '@/app/entry' && process.env.OTHER_ENTRY) || name, platform);

module.exports = config;
