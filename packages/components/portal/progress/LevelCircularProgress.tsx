import { memo } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {
  AnimatedCircularProgress,
  type AnimatedCircularProgressProps,
} from 'react-native-circular-progress';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';

type LevelCircularProgressProps = Omit<
  AnimatedCircularProgressProps,
  'children' | 'fill' | 'style' | 'width'
> & {
  /** The filled part of the ring in percent. */
  fill?: number;
  currentValue?: number | string;
  maxValue?: number | string;
  ofLabel?: string;
  description?: string;
  valueFontSize?: number;
  maxValueFontSize?: number;
  currentValueColor?: ColorValue;
  width?: number;
  style?: StyleProp<ViewStyle>;
  circularStyle?: StyleProp<ViewStyle>;
};

/** A ring that fills up, around how much is done of how much. */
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
  size,
  width = 8,
  backgroundWidth = 5,
  backgroundColor,
  tintColor,
  ...gauge
}: LevelCircularProgressProps) {
  const { color } = useStyledTheme();
  const diameter = Number(size);
  return (
    <View style={[styles.centred, style]}>
      <View
        style={[
          {
            width: diameter,
            height: diameter,
            borderRadius: diameter / 2,
            backgroundColor: color.background,
          },
          circularStyle,
        ]}
      >
        <AnimatedCircularProgress
          {...gauge}
          size={size}
          width={width}
          backgroundWidth={backgroundWidth}
          backgroundColor={backgroundColor ?? color.border}
          tintColor={tintColor}
          rotation={0}
          lineCap="round"
          fill={Math.min(Math.max(Number(fill) || 0, 0), 100)}
        >
          {() => (
            <>
              <VTText
                fontFamily={secondaryFontFamily}
                fontType="bold"
                fontSize={valueFontSize}
                color={currentValueColor ?? (tintColor as TextStyle['color'])}
                style={styles.value}
              >
                {currentValue}
              </VTText>
              <VTText fontFamily={secondaryFontFamily} fontSize={maxValueFontSize}>
                {[ofLabel, maxValue].join(' ')}
              </VTText>
            </>
          )}
        </AnimatedCircularProgress>
      </View>
      {!!description && (
        <VTText
          fontFamily={secondaryFontFamily}
          fontType="medium"
          fontSize={18}
          textAlign="center"
          color={color.black}
          style={styles.description}
        >
          {description}
        </VTText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  value: { marginVertical: -10 },
  description: { marginTop: 12 },
});
