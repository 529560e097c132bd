const { directImports } = require('./scripts/direct-imports');

module.exports = (api) => {
  // Tests replace whole packages, and the development server must follow every change.
  const isBuild =
    !api.env('test') && api.caller((caller) => caller?.name === 'metro' && !caller.isDev);
  const toolkitNames = require.resolve('./scripts/toolkit-names');
  return {
    presets: ['babel-preset-expo'],
    plugins: isBuild
      ? [directImports, ['react-native-paper/babel', { mappings: toolkitNames }]]
      : [],
  };
};
