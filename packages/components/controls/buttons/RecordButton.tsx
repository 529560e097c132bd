import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useStyledTheme } from '@talkvane/themes';
import { ButtonSpinner } from '../../base/ButtonSpinner';
import { Icon } from '../../icons/Icon';

type HeightRange = [lowest: number, highest: number];

const barsBefore: HeightRange[] = [
  [5, 15],
  [15, 30],
  [25, 35],
  [35, 40],
];
const barsAfter = [...barsBefore].reverse();

/** A bar that goes up and down without end, out of step with its neighbours. */
export const RecordingBar = ({ range }: { range: HeightRange }) => {
  const { color } = useStyledTheme();
  const [level] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const delay = Math.random() * 100;
    const goTo = (toValue: number) =>
      Animated.timing(level, {
        toValue,
        duration: 300,
        easing: Easing.bezier(0.42, 0, 1, 1),
        useNativeDriver: false,
      });
    const dance = Animated.loop(Animated.sequence([Animated.delay(delay), goTo(1), goTo(0)]));
    dance.start();
    return dance.stop;
  }, [level]);

  const height = level.interpolate({ inputRange: [0, 1], outputRange: range });
  return <Animated.View style={[styles.bar, { height, backgroundColor: color.primaryLight }]} />;
};

type RecordButtonProps = {
  isLoading?: boolean;
  isRecording?: boolean;
  hasRecording?: boolean;
  showAnimation?: boolean;
  onPress?: () => void;
};

/** Records, stops, and takes a recording back. */
export const RecordButton = ({
  isLoading,
  isRecording,
  hasRecording,
  showAnimation,
  onPress,
}: RecordButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [glyph, label] = hasRecording
    ? ['undo', t('vtapp.kit.recordAgain')]
    : isRecording
      ? ['stop', t('vtapp.kit.stopRecording')]
      : ['microphone', t('vtapp.kit.record')];
  const bars = (ranges: HeightRange[]) =>
    showAnimation &&
    isRecording &&
    ranges.map((range) => <RecordingBar key={`${range}`} range={range} />);

  return (
    <View style={styles.row}>
      {bars(barsBefore)}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={onPress}
        style={[styles.button, { backgroundColor: color.primary, borderColor: color.primaryDark }]}
      >
        {isLoading ? (
          <ButtonSpinner size={20} color={color.white} />
        ) : (
          <Icon name={glyph} type="solid" size={20} color={color.white} />
        )}
      </Pressable>
      {bars(barsAfter)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  bar: { width: 6, marginHorizontal: 3, borderRadius: 40 },
  button: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
