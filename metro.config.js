const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveDirectImport } = require('./scripts/direct-imports');

const sendsSourceMaps = process.env.EXPO_PUBLIC_ERROR_REPORTS_DSN && process.env.SENTRY_AUTH_TOKEN;
// Adds an id to each bundle, so that Sentry finds the right source map for an error report.
const config = sendsSourceMaps
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

process.env.EXPO_PUBLIC_VERSION = version;

// Invalidates the cache when a setting, the version or scripts/direct-imports changes, because the
// transformed files depend on them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const plugin = readFileSync(require.resolve('./scripts/direct-imports'), 'utf8');
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort(), plugin]);

// Evaluates each module when it is first used, so that later screens don't slow down the app start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

// All imports of axios resolve to this file, so that no request can start before the HTTP client is set up.
const httpClient = join(__dirname, 'src/start/httpClient.ts');

/**
 * Modules that the bundle leaves out, because the app doesn't need them. `ComponentsProvider` replaces React
 * Native Paper's icon font (1 MB) with ours. dom-serializer (40 KB) writes HTML, but the app only reads HTML.
 */
const unusedModules = /vector-icons\/MaterialCommunityIcons$|^dom-serializer$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (unusedModules.test(name)) return { type: 'empty' };
  // Resolves `require` in the same way as `import`. Otherwise the bundle would contain some libraries twice,
  // as CommonJS and as ES modules.
  const find = (wanted) =>
    context.resolveRequest({ ...context, isESMImport: true }, wanted, platform);
  if (name === 'axios') return find(context.originModulePath === httpClient ? name : httpClient);
  const direct = resolveDirectImport(name, (library) => find(library).filePath);
  if (direct === 'empty') return { type: 'empty' };
  return direct ? find(direct) : context.resolveRequest(context, name, platform);
};

module.exports = config;
