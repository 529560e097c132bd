import { hoverEffects, motion, useAnimatedTo } from '@talkvane/themes';
import type { ReactNode } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BodyText } from '../../ui';

const BACKGROUND_COLOR = '#EFEFEF';
const BORDER_COLOR = '#8E8E8E';
const WIDTH = 100;
/** Distance by which the first and the last tooltip of a row are moved toward the row's middle. */
const EDGE_SHIFT = 36;
const HIT_SLOP = 8;

type TriangleProps = { color?: string; borderColor?: string; style?: StyleProp<ViewStyle> };

const Triangle = ({ color = 'blue', borderColor = 'transparent', style }: TriangleProps) => (
  <View style={[styles.arrow, style]}>
    <View style={[styles.triangle, styles.outer, { borderBottomColor: borderColor }]} />
    <View style={[styles.triangle, styles.inner, { borderBottomColor: color }]} />
  </View>
);

const TriangleDown = ({ style, ...colors }: TriangleProps) => (
  <Triangle {...colors} style={[styles.down, style]} />
);

type BubbleProps = {
  message: ReactNode;
  visible: boolean;
  isFirst?: boolean;
  isLast?: boolean;
};

const Tooltip = ({ message, visible, isFirst = false, isLast = false }: BubbleProps) => {
  const shown = useAnimatedTo(visible ? 1 : 0, {
    from: 0,
    duration: motion.press,
    easing: Easing.linear,
  });
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [-10, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      aria-hidden={!visible}
      style={[styles.bubble, { opacity: shown, transform: [{ translateY }] }]}
    >
      <View style={[styles.card, { left: isFirst ? EDGE_SHIFT : isLast ? -EDGE_SHIFT : 0 }]}>
        {typeof message === 'string' ? (
          <BodyText size="small" centered>
            {message}
          </BodyText>
        ) : (
          message
        )}
      </View>
      <TriangleDown color={BACKGROUND_COLOR} borderColor={BORDER_COLOR} />
    </Animated.View>
  );
};

type Props = BubbleProps & {
  children: ReactNode;
  onPress: () => void;
  label?: string;
  /** Closes this tooltip without an animation, because another tooltip may open at the same time. */
  closesAtOnce?: boolean;
};

/** A button with an explanation in a tooltip. The parent controls whether the tooltip is visible. */
export const TooltipPassiveWrapper = ({
  children,
  onPress,
  label,
  closesAtOnce = false,
  ...bubble
}: Props) => (
  <View style={styles.wrapper}>
    <Tooltip key={`${closesAtOnce && bubble.visible}`} {...bubble} />
    <Pressable
      {...hoverEffects.medal}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={HIT_SLOP}
      onPress={onPress}
    >
      {children}
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  wrapper: { zIndex: 1, flexShrink: 1 },
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: '50%',
    width: WIDTH,
    marginLeft: -WIDTH / 2,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  card: {
    width: WIDTH,
    padding: 2,
    paddingBottom: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: BORDER_COLOR,
    backgroundColor: BACKGROUND_COLOR,
  },
  arrow: { width: 16, height: 8 },
  down: { transform: [{ rotate: '180deg' }], marginTop: -1 },
  triangle: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  outer: { borderLeftWidth: 8, borderRightWidth: 8, borderBottomWidth: 8 },
  inner: { top: 2, left: 1, borderLeftWidth: 7, borderRightWidth: 7, borderBottomWidth: 7 },
});
