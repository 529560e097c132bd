import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentProps } from 'react';
import { glyphMap } from './glyphs';

export type IconSetProps = ComponentProps<ReturnType<typeof iconSet>>;

export const iconSet = (family: string, file: number) => {
  const Glyph = createIconSet(glyphMap, family, file);
  const IconSet = (props: ComponentProps<typeof Glyph>) => (
    // Without a label, screen readers would read out the icon's meaningless character code.
    <Glyph aria-hidden={!props.accessibilityLabel && !props['aria-label']} {...props} />
  );
  return IconSet;
};
