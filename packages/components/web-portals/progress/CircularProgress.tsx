import { memo } from 'react';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Gauge, type GaugeProps } from '../../molecules/progress/Gauge';

export type CircularProgressProps = Omit<GaugeProps, 'children'> & {
  value: number;
  valueFontSize?: number;
};

/** A progress ring around a number. */
export const CircularProgress = memo(function CircularProgress({
  value,
  valueFontSize = 24,
  ...gauge
}: CircularProgressProps) {
  const { color } = useStyledTheme();
  const { colors } = usePaperTheme();
  return (
    <Gauge backgroundColor={colors.border} {...gauge}>
      <InterText
        fontType="bold"
        fontSize={valueFontSize}
        textAlign="center"
        color={value === 0 ? color.dark3 : color.text}
      >
        {value}
      </InterText>
    </Gauge>
  );
});
