import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';

type InfoBarProps = {
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A rounded box for an icon and a note. */
export const InfoBar = ({ backgroundColor, style, children }: InfoBarProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.strip, { backgroundColor: backgroundColor ?? color.lightPrimary }, style]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
});
