import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { Icon } from '@talkvane/components';
import { animateTo, motion, useStyledTheme, useAnimatedTo } from '@talkvane/themes';

const types = ['text', 'audio', 'close'] as const;

type Props = {
  type: (typeof types)[number];
  icon: string;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
};

const ease = Easing.inOut(Easing.ease);

/** The round button beside the text field. Animates its color and icon when its function changes. */
export const ChatInputButton = ({
  type,
  icon,
  accessibilityLabel,
  disabled = false,
  onPress,
}: Props) => {
  const { color } = useStyledTheme();
  const background = useAnimatedTo(types.indexOf(type), {
    delay: motion.press / 2,
    duration: motion.press,
    isNative: false,
  });
  const [size] = useState(() => new Animated.Value(1));
  const [shown, setShown] = useState(icon);

  useEffect(() => {
    if (icon === shown) return;
    const to = (toValue: number) =>
      animateTo(size, toValue, { duration: motion.press, easing: ease });
    const out = to(0);
    out.start(({ finished }) => {
      if (!finished) return;
      setShown(icon);
      size.setValue(1.3);
      to(1).start();
    });
    return () => out.stop();
  }, [icon, shown, size]);

  const backgroundColor = background.interpolate({
    inputRange: [0, 1, 2],
    outputRange: [color.primary, color.accent, color.white],
  });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.background, { backgroundColor }]}>
        <Animated.View
          style={{
            transform: [{ scale: size }],
            opacity: size.interpolate({
              inputRange: [0, 1, 1.3],
              outputRange: [0.8, 1, 0.8],
            }),
          }}
        >
          <Icon
            name={shown}
            size={20}
            type="solid"
            color={type === 'close' ? color.primary : color.white}
          />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20 },
  disabled: { opacity: 0.8 },
  background: { flex: 1, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
