import createIconSet from '@expo/vector-icons/createIconSet';
import { isWebPlatform } from '@talkvane/themes';
import { glyphs } from './glyphs';

// Browsers drop an unquoted name with a word that begins with a digit.
const family = (name: string) => (isWebPlatform ? name.replace(/ /g, '') : name);

// Our own drawings under the familiar names; font-source holds them.
export const FontAwesomePro = createIconSet(
  glyphs,
  family('Font Awesome 5 Pro'),
  require('./fonts/Font-Awesome-5-Pro-Regular-400.ttf'),
);
export const FontAwesomeProSolid = createIconSet(
  glyphs,
  family('Font Awesome 5 Pro Solid'),
  require('./fonts/Font-Awesome-5-Pro-Solid-900.ttf'),
);
export const FontAwesomeProLight = createIconSet(
  glyphs,
  family('Font Awesome 5 Pro Light'),
  require('./fonts/Font-Awesome-5-Pro-Light-300.ttf'),
);
