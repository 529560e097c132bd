import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  AnimatedCircularProgress,
  type AnimatedCircularProgressProps,
} from 'react-native-circular-progress';
import { secondaryFontFamily, useStyledTheme, useToolkitTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';

export type CircularProgressProps = Omit<
  AnimatedCircularProgressProps,
  'children' | 'width' | 'style'
> & {
  value: number;
  valueFontSize?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

/** A ring that fills, around a number. */
export const CircularProgress = memo(function CircularProgress({
  value,
  valueFontSize = 24,
  style,
  size,
  width = 8,
  backgroundWidth = 5,
  backgroundColor,
  ...gauge
}: CircularProgressProps) {
  const { color } = useStyledTheme();
  const { colors } = useToolkitTheme();
  return (
    <View
      style={[
        styles.circle,
        {
          width: Number(size),
          height: Number(size),
          borderRadius: Number(size) / 2,
          backgroundColor: color.background,
        },
        style,
      ]}
    >
      <AnimatedCircularProgress
        {...gauge}
        size={size}
        width={width}
        backgroundWidth={backgroundWidth}
        backgroundColor={backgroundColor || colors.border}
        rotation={0}
      >
        {() => (
          <VTText
            fontType="bold"
            fontFamily={secondaryFontFamily}
            fontSize={valueFontSize}
            textAlign="center"
            color={value === 0 ? color.dark3 : color.text}
          >
            {value}
          </VTText>
        )}
      </AnimatedCircularProgress>
    </View>
  );
});

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
