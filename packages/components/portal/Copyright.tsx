import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { secondaryFontFamily, useStyledTheme, useToolkitTheme } from '@talkvane/themes';
import { VTText } from '../base/VTText';

type CopyrightProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textColor?: ColorValue;
};

/** The strip at the foot of a portal's page. */
export const Copyright = ({ children, style, textColor }: CopyrightProps) => {
  const { color } = useStyledTheme();
  const { colors } = useToolkitTheme();
  return (
    <View style={[styles.strip, { backgroundColor: color.backgroundGray }, style]}>
      <VTText
        color={textColor ?? colors.dark3}
        fontFamily={secondaryFontFamily}
        fontSize={16}
        textAlign="center"
      >
        {children}
      </VTText>
    </View>
  );
};

const styles = StyleSheet.create({ strip: { paddingVertical: 28, paddingHorizontal: 34 } });
