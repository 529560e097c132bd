import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Gauge, type GaugeProps } from '../../molecules/progress/Gauge';

type LevelCircularProgressProps = Omit<GaugeProps, 'children' | 'fill'> & {
  /** The filled part of the ring, in percent. */
  fill?: number;
  currentValue?: number | string;
  maxValue?: number | string;
  ofLabel?: string;
  description?: string;
  valueFontSize?: number;
  maxValueFontSize?: number;
  currentValueColor?: ColorValue;
  circularStyle?: StyleProp<ViewStyle>;
};

/** A progress ring with the current and the maximum value in its center. */
export const LevelCircularProgress = memo(function LevelCircularProgress({
  fill,
  currentValue,
  maxValue,
  ofLabel,
  description,
  valueFontSize = 42,
  maxValueFontSize = 24,
  currentValueColor,
  style,
  circularStyle,
  ...gauge
}: LevelCircularProgressProps) {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.centered, style]}>
      <Gauge
        {...gauge}
        lineCap="round"
        fill={Math.min(Math.max(Number(fill) || 0, 0), 100)}
        style={circularStyle}
      >
        <InterText
          fontType="bold"
          fontSize={valueFontSize}
          color={currentValueColor ?? gauge.tintColor}
          style={styles.value}
        >
          {currentValue}
        </InterText>
        <InterText fontSize={maxValueFontSize}>{[ofLabel, maxValue].join(' ')}</InterText>
      </Gauge>
      {!!description && (
        <InterText
          fontType="medium"
          fontSize={18}
          textAlign="center"
          color={color.black}
          style={styles.description}
        >
          {description}
        </InterText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  value: { marginVertical: -10 },
  description: { marginTop: 12 },
});
