import { useMemo } from 'react';
import { rgba, usePaperTheme, type PaperColors } from '@talkvane/themes';

type ButtonMode = 'contained' | 'outlined' | 'text';

export type TypeModeColorsInput = {
  mode?: ButtonMode;
  type?: keyof PaperColors;
  ghost?: boolean;
  color?: string;
  disabled?: boolean;
};

/** Chooses the colors of buttons and toggle buttons. */
export const useTypeModeColors = ({
  mode = 'contained',
  type = 'primary',
  ghost,
  color,
  disabled,
}: TypeModeColorsInput) => {
  const { colors } = usePaperTheme();
  return useMemo(() => {
    const themeColor = colors[type];
    const isContained = mode === 'contained';

    const labelColor = () => {
      if (ghost) return colors.white;
      if (disabled) return colors.disabled;
      if (isContained) return colors.onSurface;
      return type === 'accent' ? colors.accentDark : themeColor;
    };
    const borderColor = () => {
      if (disabled) return colors.disabled;
      if (ghost) return colors.white;
      return mode === 'outlined' ? themeColor : colors.transparent;
    };
    const backgroundColor = () => {
      if (ghost) return colors.transparent;
      if (color) return color;
      if (!isContained) return colors.transparent;
      return disabled ? rgba(colors.dark3, 0.34) : themeColor;
    };
    return {
      labelColor: labelColor(),
      borderColor: borderColor(),
      backgroundColor: backgroundColor(),
    };
  }, [colors, mode, type, ghost, color, disabled]);
};
