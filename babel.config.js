const { directImports } = require('./scripts/direct-imports');

module.exports = (api) => {
  const isTest = api.env('test');
  // Taking each import by itself spares browsers the download of what a screen doesn't use. Phones have
  // all of it already, tests replace whole packages, and the development server follows every change.
  const takesEachImport =
    !isTest && api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  const plugins = [];
  if (takesEachImport) {
    const toolkitNames = require.resolve('./scripts/toolkit-names');
    plugins.push(directImports, ['react-native-paper/babel', { mappings: toolkitNames }]);
  }
  // The test runner can't import while it runs.
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');
  return { presets: ['babel-preset-expo'], plugins };
};
