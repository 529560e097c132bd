const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveDirectImport } = require('./scripts/direct-imports');

const sendsSourceMaps = process.env.EXPO_PUBLIC_ERROR_REPORTS_DSN && process.env.SENTRY_AUTH_TOKEN;
// Reports then say by an id which of these is theirs.
const config = sendsSourceMaps
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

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

// No request goes out before the HTTP client is set up.
const httpClient = join(__dirname, 'src/start/httpClient.ts');

/**
 * What a page would read for nothing: the widget toolkit reaches for its own icon font of a megabyte, though
 * ToolkitProvider gives it ours, and what reads HTML could also write it, with tables of 40 KB.
 */
const spared = /vector-icons\/MaterialCommunityIcons$|^dom-serializer$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (spared.test(name)) return { type: 'empty' };
  // Of some libraries, whoever doesn't import would get another edition beside the one that is there.
  const find = (wanted) =>
    context.resolveRequest({ ...context, isESMImport: true }, wanted, platform);
  if (name === 'axios') return find(context.originModulePath === httpClient ? name : httpClient);
  const direct = resolveDirectImport(name, (library) => find(library).filePath);
  if (direct === 'empty') return { type: 'empty' };
  return direct ? find(direct) : context.resolveRequest(context, name, platform);
};

module.exports = config;
