import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Color from 'color';
import { LinearGradient, type LinearGradientProps } from '@talkvane/platform';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { VTButton, type VTButtonProps } from '../../base/VTButton';
import { InterText } from '../../pieces/InterText';

const lighten = (color: string, by: number) => {
  const original = Color(color);
  return original.lightness(original.lightness() + by).hex();
};

export type SloganBannerProps = {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  button?: { text: string } & Pick<VTButtonProps, 'onPress' | 'style' | 'color' | 'labelStyle'>;
  gradientColors?: LinearGradientProps['colors'];
  style?: StyleProp<ViewStyle>;
  wrapperWidth?: DimensionValue;
};

export const SloganBanner = ({
  text,
  textStyle,
  children,
  button,
  gradientColors,
  style,
  wrapperWidth = '100%',
}: SloganBannerProps) => {
  const { color } = useStyledTheme();
  const { primary } = usePaperTheme().colors;
  return (
    <LinearGradient
      colors={gradientColors ?? [lighten(primary, 15), primary]}
      style={[styles.panel, style]}
    >
      <View style={[styles.row, { width: wrapperWidth }]}>
        {!!text && (
          <InterText
            fontSize={20}
            fontType="semiBold"
            color={color.white}
            style={[styles.free, textStyle]}
          >
            {text}
          </InterText>
        )}
        {!!children && <View style={[styles.row, styles.free]}>{children}</View>}
        {button && (
          <VTButton
            size="large"
            type="accent"
            color={button.color}
            onPress={button.onPress}
            style={button.style}
            labelStyle={button.labelStyle}
          >
            {button.text}
          </VTButton>
        )}
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', padding: 24, borderRadius: 14 },
  row: { flexDirection: 'row', alignItems: 'center' },
  free: { flex: 1 },
});
