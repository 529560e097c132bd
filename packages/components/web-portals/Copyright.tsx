import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { InterText } from '../pieces/InterText';

type CopyrightProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textColor?: ColorValue;
};

/** The footer of a portal's page. */
export const Copyright = ({ children, style, textColor }: CopyrightProps) => {
  const { color } = useStyledTheme();
  const { colors } = usePaperTheme();
  return (
    <View style={[styles.strip, { backgroundColor: color.backgroundGray }, style]}>
      <InterText color={textColor ?? colors.dark3} fontSize={16} textAlign="center">
        {children}
      </InterText>
    </View>
  );
};

const styles = StyleSheet.create({ strip: { paddingVertical: 28, paddingHorizontal: 34 } });
