const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveDirectImport } = require('./scripts/direct-imports');

const config = getDefaultConfig(__dirname);

process.env.EXPO_PUBLIC_VERSION = version;

// Settings, the version among them, and the imports' rule are written into the transformed files, so a
// changed one must not meet old files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const rule = readFileSync(require.resolve('./scripts/direct-imports'), 'utf8');
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort(), rule]);

// A module is read when it is first used, which spares the start what only later screens need.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

config.resolver.resolveRequest = (context, name, platform) => {
  const direct = resolveDirectImport(name);
  // The widget toolkit reaches for its own icon font of a megabyte; ToolkitProvider gives it ours.
  // What reads HTML could also write it, with tables of 40 KB; nobody asks for that. And the HTTP
  // client tries out another way to ask at each start, which nothing takes.
  const isSpared =
    /vector-icons\/MaterialCommunityIcons$|^dom-serializer$/.test(name) ||
    (name === './fetch.js' && /axios.lib.adapters/.test(context.originModulePath));
  if (direct === 'empty' || isSpared) return { type: 'empty' };
  return context.resolveRequest(context, direct ?? name, platform);
};

module.exports = config;
