const { directImports } = require('./scripts/direct-imports');

/**
 * Turns off the native driver for animations. Libraries request it everywhere, but browsers have none, and
 * would log a warning at each app start.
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
  // Imports each export from its own file, so that browsers load only the code that a screen uses. Only for
  // browser builds: phones install all code anyway, and tests mock whole packages. The development server
  // wouldn't notice when an export moves to another file.
  const usesDirectImports =
    !isTest && api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  const plugins = [];
  if (api.caller((caller) => caller?.platform === 'web')) plugins.push(withoutNativeDriver);
  if (usesDirectImports) plugins.push(directImports, 'react-native-paper/babel');
  // Replaces `import()`, which Jest doesn't support.
  if (isTest) plugins.push('@babel/plugin-transform-dynamic-import');
  return { presets: ['babel-preset-expo'], plugins };
};
