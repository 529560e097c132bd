import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { CircleIcon, type CircleIconProps } from '../../pieces/CircleIcon';
import { useGlyphLabel } from './useGlyphLabel';

type CircleIconButtonProps = TouchableOpacityProps &
  Pick<CircleIconProps, 'name' | 'size' | 'iconSize' | 'color' | 'backgroundColor' | 'borderColor'>;

export const CircleIconButton = ({
  onPress,
  name,
  iconSize = 20,
  size = 40,
  color,
  backgroundColor,
  borderColor,
  disabled = false,
  ...rest
}: CircleIconButtonProps) => {
  const theme = useStyledTheme();
  const label = useGlyphLabel(name);
  const iconColors = disabled
    ? { color: theme.color.dark2, backgroundColor: theme.color.disabledGrayedOut }
    : { color, backgroundColor };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={{ width: size, height: size }}
      {...rest}
    >
      <CircleIcon
        name={name}
        size={size}
        iconSize={iconSize}
        borderColor={borderColor}
        pointerEvents="none"
        style={{ margin: 0, opacity: disabled ? 0.75 : 1 }}
        {...iconColors}
      />
    </TouchableOpacity>
  );
};
