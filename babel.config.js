const { directImports } = require('./scripts/direct-imports');

module.exports = (api) => {
  // Tests replace whole packages, and the development server must follow every change.
  const isTest = api.env('test');
  const isBuild = !isTest && api.caller((caller) => caller?.name === 'metro' && !caller.isDev);
  const toolkitNames = require.resolve('./scripts/toolkit-names');
  const plugins = [];
  if (isBuild)
    plugins.push(directImports, ['react-native-paper/babel', { mappings: toolkitNames }]);
  // The test runner can't import while it runs.
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');
  return { presets: ['babel-preset-expo'], plugins };
};
