import { memo } from 'react';
import { secondaryFontFamily, useStyledTheme, useToolkitTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';
import { Gauge, type GaugeProps } from '../../molecules/progress/Gauge';

export type CircularProgressProps = Omit<GaugeProps, 'children'> & {
  value: number;
  valueFontSize?: number;
};

/** A ring that fills, around a number. */
export const CircularProgress = memo(function CircularProgress({
  value,
  valueFontSize = 24,
  ...gauge
}: CircularProgressProps) {
  const { color } = useStyledTheme();
  const { colors } = useToolkitTheme();
  return (
    <Gauge backgroundColor={colors.border} {...gauge}>
      <VTText
        fontType="bold"
        fontFamily={secondaryFontFamily}
        fontSize={valueFontSize}
        textAlign="center"
        color={value === 0 ? color.dark3 : color.text}
      >
        {value}
      </VTText>
    </Gauge>
  );
});
