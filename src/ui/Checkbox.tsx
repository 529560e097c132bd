import { BodyText } from '@talkvane/components';
import { animateTo, rgba, space, usePaperTheme } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useColors, type ColorName } from './look/palette';

const STEP_MS = 100;

const glyphs = {
  indeterminate: 'minus-box',
  checked: 'checkbox-marked',
  unchecked: 'checkbox-blank-outline',
};

type Props = {
  name: string;
  textType?: ColorName;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  status: keyof typeof glyphs;
  /** The color of a checked box. */
  color?: string;
  uncheckedColor?: string;
  disabled?: boolean;
};

/** Shrinks the box for a moment when its status changes. */
const usePressedScale = (status: Props['status']) => {
  const { scale: animationScale = 1 } = usePaperTheme().animation;
  const step = STEP_MS * animationScale;
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const isChecked = status === 'checked';
    const to = (toValue: number, duration: number) =>
      animateTo(scale, toValue, { duration, isNative: false });
    const press = Animated.sequence([
      to(0.85, isChecked ? step : 0),
      to(1, isChecked ? step : step * 1.75),
    ]);
    press.start();
    return press.stop;
  }, [status, scale, step]);
  return scale;
};

/** A checkbox with a label. Both can be pressed. */
export const Checkbox = ({
  name,
  textType = 'onBackground',
  onPress,
  style,
  status,
  color,
  uncheckedColor,
  disabled = false,
}: Props) => {
  const colors = useColors();
  const scale = usePressedScale(status);
  const checked = color ?? colors.secondary;
  const unchecked = uncheckedColor ?? rgba(colors.onBackground, 0.54);
  const iconColor = disabled
    ? colors.onBackgroundGrayedOut
    : status === 'checked'
      ? checked
      : unchecked;
  const borderWidth = scale.interpolate({ inputRange: [0.8, 1], outputRange: [7, 0] });
  return (
    <TouchableRipple
      borderless
      role="checkbox"
      aria-checked={status === 'indeterminate' ? 'mixed' : status === 'checked'}
      disabled={disabled}
      onPress={onPress}
      rippleColor={disabled ? rgba(colors.onBackground, 0.16) : rgba(checked, 0.68)}
      style={[styles.area, style]}
    >
      <View style={styles.row}>
        <Animated.View style={{ transform: [{ scale }] }}>
          <Icon source={glyphs[status]} size={24} color={iconColor} allowFontScaling={false} />
          <View style={[StyleSheet.absoluteFill, styles.center]}>
            <Animated.View style={[styles.fill, { borderColor: iconColor, borderWidth }]} />
          </View>
        </Animated.View>
        <BodyText color={colors[textType]} style={styles.label}>
          {name}
        </BodyText>
      </View>
    </TouchableRipple>
  );
};

const styles = StyleSheet.create({
  // Without this background, React Native Paper fills the whole touch area with the ripple's color on hover.
  area: {
    backgroundColor: 'transparent',
    borderRadius: 6,
    minHeight: 44,
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.xs },
  center: { alignItems: 'center', justifyContent: 'center' },
  fill: { width: 14, height: 14 },
  label: { flex: 1 },
});
