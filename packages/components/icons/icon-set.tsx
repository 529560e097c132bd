import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentProps } from 'react';
import { glyphMap } from './glyphs';

export type IconSetProps = ComponentProps<ReturnType<typeof iconSet>>;

export const iconSet = (family: string, file: number) => {
  const Glyph = createIconSet(glyphMap, family, file);
  const IconSet = (props: ComponentProps<typeof Glyph>) => (
    // Hides icons without a label from screen readers, which would read out a meaningless character code.
    <Glyph aria-hidden={!props.accessibilityLabel && !props['aria-label']} {...props} />
  );
  return IconSet;
};
