import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../base/VTText';

type CircularNumberProps = {
  number?: number | string;
  backgroundColor?: ColorValue;
  fontColor?: ColorValue;
  /** The diameter of the circle, despite its name. */
  radius?: number;
  bold?: boolean;
};

export const CircularNumber = ({
  number,
  backgroundColor,
  fontColor,
  radius = 34,
  bold,
}: CircularNumberProps) => {
  const { color } = useStyledTheme();
  return (
    <View
      style={{
        width: radius,
        height: radius,
        borderRadius: radius / 2,
        backgroundColor: backgroundColor ?? color.primary,
      }}
    >
      <VTText
        color={fontColor ?? color.white}
        fontType={bold ? 'bold' : 'medium'}
        fontSize={18}
        lineHeight={radius}
        maxFontSizeMultiplier={1}
        textAlign="center"
      >
        {number}
      </VTText>
    </View>
  );
};

export type ItemNumberedProps = {
  number?: number | string;
  title?: ReactNode;
  description?: ReactNode;
  numberBold?: boolean;
  theme?: 'default' | 'light';
};

/** One step of an instruction: its number, a title and a description. */
export const ItemNumbered = ({
  number,
  title,
  description,
  numberBold,
  theme = 'default',
}: ItemNumberedProps) => {
  const { colors } = usePaperTheme();
  const circleProps =
    theme === 'default'
      ? { fontColor: colors.white, backgroundColor: colors.primary, radius: 34 }
      : { fontColor: colors.primary, backgroundColor: colors.backgroundVtBlue20, radius: 32 };
  return (
    <View style={styles.item}>
      <CircularNumber number={number} bold={numberBold} {...circleProps} />
      <View style={styles.texts}>
        {!!title && (
          <VTText fontType="medium" fontSize={16}>
            {title}
          </VTText>
        )}
        {!!description && <VTText fontSize={16}>{description}</VTText>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  item: { flexDirection: 'row', width: '100%', marginVertical: 12 },
  texts: { flexShrink: 1, marginLeft: 24 },
});
