import { Animated, Easing, StyleSheet } from 'react-native';
import { useAnimatedTo } from '@talkvane/themes';
import { Icon } from '../../../pieces';
import { useColors } from '../../../provider';

const DELAY_MS = 1500;
const SWIPE_MS = 1400;
const inAndOut = Easing.inOut(Easing.quad);

/** An animated hand that shows once how to swipe the cards. */
export const VisualHelperOverlay = () => {
  const { gray } = useColors();
  const progress = useAnimatedTo(1, {
    from: 0,
    delay: DELAY_MS,
    duration: SWIPE_MS,
    easing: inAndOut,
  });
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.overlay,
        {
          opacity: progress.interpolate({
            inputRange: [0, 0.2, 0.8, 1],
            outputRange: [0, 1, 1, 0],
          }),
          transform: [
            { translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [80, -80] }) },
          ],
        },
      ]}
    >
      <Icon name="hand-point-up" type="solid" size={48} color={gray} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
