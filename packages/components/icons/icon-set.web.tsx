import { Text } from 'react-native';
import { glyphMap } from './glyphs';
import type { IconSetProps } from './icon-set';

/** Declares the icon font in CSS, so that browsers don't need the font-loading code of phones. */
export const iconSet = (family: string, file: string) => {
  const face = document.createElement('style');
  face.textContent = `@font-face{font-family:"${family}";src:url("${file}");font-display:block}`;
  document.head.append(face);

  const IconSet = ({ name, size = 12, color, style, ...rest }: IconSetProps) => (
    <Text
      // Hides icons without a label from screen readers, which would read out a meaningless character code.
      aria-hidden={!rest.accessibilityLabel && !rest['aria-label']}
      {...rest}
      selectable={false}
      style={[
        { fontSize: size, color },
        style,
        { fontFamily: `"${family}"`, fontWeight: 'normal', fontStyle: 'normal' },
      ]}
    >
      {glyphMap[name] ? String.fromCodePoint(glyphMap[name]) : ''}
    </Text>
  );
  return IconSet;
};
