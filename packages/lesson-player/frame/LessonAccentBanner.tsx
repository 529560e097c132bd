import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { maxWidthBox, ThemedView } from '../pieces';

/** The top area of a page, with a colored background. `accentStyle` can limit the background's height. */
export const LessonAccentBanner = ({
  style,
  innerContainerStyle,
  accentStyle,
  children,
}: PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  accentStyle?: StyleProp<ViewStyle>;
}>) => (
  <View style={[styles.banner, style]}>
    <ThemedView style={[StyleSheet.absoluteFill, accentStyle]} />
    <View style={[maxWidthBox, styles.content, innerContainerStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  banner: { paddingTop: 16, paddingBottom: 8, zIndex: 1 },
  content: { paddingHorizontal: 15 },
});
