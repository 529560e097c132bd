import { iconSet } from './icon-set';

// Despite their names, these fonts contain the app's own icons. Their sources are in `font-source`.
export const FontAwesomePro = iconSet(
  'Font Awesome 5 Pro',
  require('./fonts/Font-Awesome-5-Pro-Regular-400.ttf'),
);
export const FontAwesomeProSolid = iconSet(
  'Font Awesome 5 Pro Solid',
  require('./fonts/Font-Awesome-5-Pro-Solid-900.ttf'),
);
export const FontAwesomeProLight = iconSet(
  'Font Awesome 5 Pro Light',
  require('./fonts/Font-Awesome-5-Pro-Light-300.ttf'),
);
