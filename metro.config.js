const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveDirectImport } = require('./scripts/direct-imports');

const sendsSourceMaps = process.env.EXPO_PUBLIC_ERROR_REPORTS_DSN && process.env.SENTRY_AUTH_TOKEN;
// Adds an id to each bundle and its source map, by which Sentry matches them with error reports.
const config = sendsSourceMaps
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

process.env.EXPO_PUBLIC_VERSION = version;

// Transformed files contain the settings, including the version, and the result of scripts/direct-imports. So
// a change to any of these has to invalidate the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const plugin = readFileSync(require.resolve('./scripts/direct-imports'), 'utf8');
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort(), plugin]);

// Evaluates modules when they are first used, so that a start doesn't evaluate those of later screens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

// All imports of axios resolve to this file, so that no request can start before the HTTP client is set up.
const httpClient = join(__dirname, 'src/start/httpClient.ts');

/**
 * Modules that would be downloaded for nothing: React Native Paper's icon font of 1 MB, which
 * `ComponentsProvider` replaces with ours, and 40 KB of tables for writing HTML, which the app only reads.
 */
const unusedModules = /vector-icons\/MaterialCommunityIcons$|^dom-serializer$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (unusedModules.test(name)) return { type: 'empty' };
  // Resolves every name as for `import`. Otherwise `require` would add a second build of some libraries.
  const find = (wanted) =>
    context.resolveRequest({ ...context, isESMImport: true }, wanted, platform);
  if (name === 'axios') return find(context.originModulePath === httpClient ? name : httpClient);
  const direct = resolveDirectImport(name, (library) => find(library).filePath);
  if (direct === 'empty') return { type: 'empty' };
  return direct ? find(direct) : context.resolveRequest(context, name, platform);
};

module.exports = config;
