const { directImports } = require('./scripts/direct-imports');

/**
 * Turns off the native driver for animations. Libraries request it everywhere, but browsers have none, and
 * would log a warning at each start.
 */
const withoutNativeDriver = () => ({
  visitor: {
    ObjectProperty({ node: { key, value } }) {
      if (key.name === 'useNativeDriver' && value.value === true) value.value = false;
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  // Imports each export from its own file, so that browsers load only the code that a screen uses. Turned off
  // for phones, which install all code, for tests, which mock whole packages, and for the development server,
  // which would miss changes.
  const usesDirectImports =
    !isTest && api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  const plugins = [];
  if (api.caller((caller) => caller?.platform === 'web')) plugins.push(withoutNativeDriver);
  if (usesDirectImports) plugins.push(directImports, 'react-native-paper/babel');
  // Jest doesn't support `import()`.
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');
  return { presets: ['babel-preset-expo'], plugins };
};
