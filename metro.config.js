const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the transformed files, so a changed one must not meet old files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

config.resolver.assetExts.push('woff2');

// The widget toolkit reaches for its own icon font of a megabyte; ToolkitProvider gives it ours.
config.resolver.resolveRequest = (context, name, platform) =>
  name.endsWith('vector-icons/MaterialCommunityIcons')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
