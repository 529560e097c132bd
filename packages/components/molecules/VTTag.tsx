import { StyleSheet } from 'react-native';
import { rgba, useStyledTheme, type StyledColors } from '@talkvane/themes';
import { VTText, type VTTextProps } from '../base/VTText';

const schemes = {
  white: ['white', 'dark1'],
  primary: ['primary', 'white'],
  accent: ['accent', 'white'],
  yellow: ['yellow', 'dark1'],
  primaryLight: ['primary', 'dark1'],
  primaryGhost: ['white', 'primary'],
  primaryDark: ['secondaryPacificBlueDark', 'white'],
} satisfies Record<string, [keyof StyledColors, keyof StyledColors]>;

export type VTTagProps = VTTextProps & { type?: keyof typeof schemes };

export const VTTag = ({ type = 'primary', fontType = 'light', style, ...text }: VTTagProps) => {
  const { color } = useStyledTheme();
  const [background, label] = schemes[type];
  const backgroundColor = type === 'primaryLight' ? rgba(color.primary, 0.1) : color[background];
  return (
    <VTText
      fontSize={12}
      lineHeight={14}
      fontType={fontType}
      color={color[label]}
      {...text}
      style={[styles.tag, { backgroundColor }, style]}
    />
  );
};

const styles = StyleSheet.create({
  tag: {
    overflow: 'hidden',
    letterSpacing: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    textTransform: 'uppercase',
  },
});
