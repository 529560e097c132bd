const { directImports } = require('./scripts/direct-imports');

/** Libraries ask for phones' own driver everywhere, of which browsers would warn at each start. */
const withoutNativeDriver = () => ({
  visitor: {
    ObjectProperty({ node: { key, value } }) {
      if (key.name === 'useNativeDriver' && value.value === true) value.value = false;
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  // Taking each import by itself spares browsers the download of what a screen doesn't use. Phones have
  // all of it already, tests replace whole packages, and the development server follows every change.
  const takesEachImport =
    !isTest && api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  const plugins = [];
  if (api.caller((caller) => caller?.platform === 'web')) plugins.push(withoutNativeDriver);
  if (takesEachImport) plugins.push(directImports, 'react-native-paper/babel');
  // The test runner can't import while it runs.
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');
  return { presets: ['babel-preset-expo'], plugins };
};
