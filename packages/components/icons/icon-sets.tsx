import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentProps } from 'react';
import { glyphs } from './glyphs';

export type IconSetProps = ComponentProps<typeof FontAwesomePro>;

// Our own drawings under the familiar names; font-source holds them.
export const FontAwesomePro = createIconSet(
  glyphs,
  'Font Awesome 5 Pro',
  require('./fonts/Font-Awesome-5-Pro-Regular-400.ttf'),
);
export const FontAwesomeProSolid = createIconSet(
  glyphs,
  'Font Awesome 5 Pro Solid',
  require('./fonts/Font-Awesome-5-Pro-Solid-900.ttf'),
);
export const FontAwesomeProLight = createIconSet(
  glyphs,
  'Font Awesome 5 Pro Light',
  require('./fonts/Font-Awesome-5-Pro-Light-300.ttf'),
);
