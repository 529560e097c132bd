const names = require('react-native-paper/lib/mappings.json');

const path = 'lib/module/styles/themes/index.js';

/** Where the widget toolkit's own import plugin finds each name; it forgets the older themes. */
module.exports = {
  ...names,
  mappings: {
    ...names.mappings,
    MD2DarkTheme: { path, name: 'MD2DarkTheme' },
    MD2LightTheme: { path, name: 'MD2LightTheme' },
  },
};
