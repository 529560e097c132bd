const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { resolveDirectImport } = require('./scripts/direct-imports');

const config = getDefaultConfig(__dirname);

// Settings, the version and the imports' rule are written into the transformed files, so a changed
// one must not meet old files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const rule = readFileSync(require.resolve('./scripts/direct-imports'), 'utf8');
config.cacheVersion = JSON.stringify([config.cacheVersion, version, settings.sort(), rule]);

// In browsers a module is read when it is first used, which spares the start what only later screens
// need.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

config.resolver.assetExts.push('woff2');

config.resolver.resolveRequest = (context, name, platform) => {
  const direct = resolveDirectImport(name);
  // The widget toolkit reaches for its own icon font of a megabyte; ToolkitProvider gives it ours.
  if (direct === 'empty' || name.endsWith('vector-icons/MaterialCommunityIcons')) {
    return { type: 'empty' };
  }
  if (platform === 'web' && name === 'node-html-parser') {
    return { type: 'sourceFile', filePath: require.resolve('./scripts/dom-nodes') };
  }
  // One version of these does for all: the widget that draws markdown is handed our parser anyway,
  // and the tables of character names are large.
  const isShared = /^(markdown-it|entities)(\/|$)/.test(name);
  const asking = isShared ? { ...context, originModulePath: __filename } : context;
  return context.resolveRequest(asking, direct ?? name, platform);
};

module.exports = config;
