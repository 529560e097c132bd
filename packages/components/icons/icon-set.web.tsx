import { Text } from 'react-native';
import { glyphMap } from './glyphs';
import type { IconSetProps } from './icon-set';

/**
 * The browser fetches a font by itself when a sign is first drawn, so that no page waits for the
 * code that loads fonts on phones.
 */
export const iconSet = (family: string, file: string) => {
  const face = document.createElement('style');
  face.textContent = `@font-face{font-family:"${family}";src:url("${file}");font-display:block}`;
  document.head.append(face);

  const IconSet = ({ name, size = 12, color, style, ...rest }: IconSetProps) => (
    <Text
      // Readers would spell out the font's own characters.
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
