import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentProps } from 'react';
import { glyphs } from './glyphs';

export type IconSetProps = ComponentProps<typeof FontAwesomePro>;

const iconSet = (family: string, file: number) => {
  const Glyph = createIconSet(glyphs, family, file);
  const IconSet = (props: ComponentProps<typeof Glyph>) => (
    // Readers would spell out the font's own characters.
    <Glyph aria-hidden={!props.accessibilityLabel && !props['aria-label']} {...props} />
  );
  return Object.assign(IconSet, { glyphMap: glyphs });
};

// Our own drawings under the familiar names; font-source holds them.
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
