import {
  StyleSheet,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
} from 'react-native';
import { usePaperTheme } from '@talkvane/themes';
import { useGlyphLabel } from '../controls/buttons/useGlyphLabel';
import { Icon } from '../icons/Icon';

type ArrowButtonProps = Pick<TouchableOpacityProps, 'disabled' | 'onPress' | 'testID'> & {
  direction?: 'left' | 'right';
  size?: number;
  color?: string;
  disabledColor?: string;
  arrowStyle?: StyleProp<TextStyle>;
};

/** The previous or next button of a carousel. */
export const ArrowButton = ({
  direction = 'left',
  size = 18,
  color,
  disabledColor,
  arrowStyle,
  ...touchable
}: ArrowButtonProps) => {
  const { colors } = usePaperTheme();
  const label = useGlyphLabel(`chevron-${direction}`);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={12}
      style={[styles.button, { minWidth: size }]}
      {...touchable}
    >
      <Icon
        name={`chevron-${direction}`}
        size={size}
        color={touchable.disabled ? disabledColor || colors.border : color || colors.primary}
        style={arrowStyle}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
