import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { animateTo, useAnimatedLoop } from '@talkvane/themes';

const Circle = ({ index, color, size }: { index: number; color: string; size: number }) => {
  const half = { duration: (500 + 100 * index) / 2 };
  const scale = useAnimatedLoop(
    (value) => Animated.sequence([animateTo(value, 1.5, half), animateTo(value, 1, half)]),
    { start: 1 },
  );
  return (
    <Animated.View
      style={{
        width: size,
        height: size,
        borderRadius: size,
        marginHorizontal: size / 4 + 1,
        backgroundColor: color,
        transform: [{ scale }],
      }}
    />
  );
};

type Props = {
  color: string;
  /** The diameter of a dot, although the prop is named `radius`. */
  radius?: number;
  numberOfCircles?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Dots that pulse at different speeds while a message is loading. */
export const CirclesLoadingAnimation = ({
  color,
  radius = 7,
  numberOfCircles = 5,
  containerStyle,
}: Props) => {
  const { t } = useTranslation();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('vtapp.chatbot.waiting')}
      style={[styles.row, containerStyle]}
    >
      {Array.from({ length: numberOfCircles }, (_, index) => (
        <Circle key={index} index={index} color={color} size={radius} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
});
