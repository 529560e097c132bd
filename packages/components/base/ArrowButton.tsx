import { StyleSheet, TouchableOpacity, type StyleProp, type TextStyle } from 'react-native';
import { useToolkitTheme } from '@talkvane/themes';
import { useGlyphLabel } from '../controls/buttons/use-glyph-label';
import { Icon } from '../icons/Icon';

type ArrowButtonProps = {
  direction?: 'left' | 'right';
  size?: number;
  color?: string;
  disabledColor?: string;
  disabled?: boolean;
  arrowStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** The chevron of carousels. */
export const ArrowButton = ({
  direction = 'left',
  size = 18,
  color,
  disabledColor,
  disabled,
  arrowStyle,
  onPress,
  accessibilityLabel,
  testID,
}: ArrowButtonProps) => {
  const { colors } = useToolkitTheme();
  const label = useGlyphLabel(`chevron-${direction}`);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[styles.button, { minWidth: size }]}
      testID={testID}
    >
      <Icon
        name={`chevron-${direction}`}
        size={size}
        color={disabled ? disabledColor || colors.border : color || colors.primary}
        style={arrowStyle}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
