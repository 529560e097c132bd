import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { maxWidthBox, ThemedView } from '../atoms';
import { fillsPhone } from './fills-phone';

/** The coloured head of a page; the colour can be less high than what stands on it. */
export const LessonAccentBanner = ({
  style,
  innerContainerStyle,
  accentStyle,
  isStage = false,
  children,
}: PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  accentStyle?: StyleProp<ViewStyle>;
  /** Whether the head takes the room that the page leaves free on a phone. */
  isStage?: boolean;
}>) => (
  <View style={[styles.banner, isStage && fillsPhone, style]}>
    <ThemedView style={[StyleSheet.absoluteFill, accentStyle]} />
    <View style={[maxWidthBox, styles.content, innerContainerStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  banner: { paddingTop: 16, paddingBottom: 8, zIndex: 1 },
  content: { paddingHorizontal: 15 },
});
