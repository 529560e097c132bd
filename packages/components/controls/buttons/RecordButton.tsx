import { type PropsWithChildren } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { animateTo, useAnimatedLoop, useStyledTheme } from '@talkvane/themes';
import { ButtonSpinner } from '../../base/ButtonSpinner';
import { Icon } from '../../icons/Icon';

type HeightRange = [lowest: number, highest: number];

const heightsBefore: HeightRange[] = [
  [5, 15],
  [15, 30],
  [25, 35],
  [35, 40],
];
const heightsAfter = [...heightsBefore].reverse();

const pulse = { duration: 300, easing: Easing.bezier(0.42, 0, 1, 1), isNative: false };

/** A bar that keeps growing and shrinking. A random delay keeps the bars out of step. */
const RecordingBar = ({ range }: { range: HeightRange }) => {
  const { color } = useStyledTheme();
  const level = useAnimatedLoop(
    (value) =>
      Animated.sequence([
        Animated.delay(Math.random() * 100),
        animateTo(value, 1, pulse),
        animateTo(value, 0, pulse),
      ]),
    { rest: 1 },
  );

  const height = level.interpolate({ inputRange: [0, 1], outputRange: range });
  return <Animated.View style={[styles.bar, { height, backgroundColor: color.primaryLight }]} />;
};

/** Shows moving bars on both sides of a button while it is recording. */
export const RecordingBars = ({ isOn = true, children }: PropsWithChildren<{ isOn?: boolean }>) => {
  const bars = (ranges: HeightRange[]) =>
    isOn && ranges.map((range) => <RecordingBar key={`${range}`} range={range} />);
  return (
    <View style={styles.row}>
      {bars(heightsBefore)}
      {children}
      {bars(heightsAfter)}
    </View>
  );
};

type RecordButtonProps = {
  isLoading?: boolean;
  isRecording?: boolean;
  hasRecording?: boolean;
  showAnimation?: boolean;
  onPress?: () => void;
};

/** Starts a recording, stops it, or replaces it with a new one. */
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
  return (
    <RecordingBars isOn={!!showAnimation && !!isRecording}>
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
    </RecordingBars>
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
