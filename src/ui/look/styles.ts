import { primaryFontFamily, textStyles, isWebPlatform } from '@talkvane/themes';
import { StyleSheet, type ViewStyle } from 'react-native';

export const Box = StyleSheet.create({
  paddingBox: { padding: 15 },
  paddingHorizontal: { paddingHorizontal: 15 },
  paddingVertical: { paddingVertical: 15 },
  smallPaddingBox: { padding: 10 },
  roundedBox: { borderRadius: 6 },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  contentApart: { justifyContent: 'space-between' },
  centeredBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

export const Typography = StyleSheet.create({
  title: { ...textStyles.title, ...primaryFontFamily.regular, marginVertical: 15 },
  subtitle: { ...textStyles.subtitle, ...primaryFontFamily.regular, marginVertical: 10 },
  h4: { ...textStyles.body, fontWeight: 'bold' },
  h5: { ...textStyles.small, fontWeight: 'bold' },
  paragraph: textStyles.body,
  small: textStyles.caption,
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  uppercase: { textTransform: 'uppercase' },
  centered: { textAlign: 'center' },
  spacedVertically: { marginVertical: 10 },
});

export const loadingScreenStyles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});

/** A background color that extends from the centered content to the edges of a wide window. */
export const fullBleed = (color: string) =>
  ({
    backgroundColor: color,
    ...(isWebPlatform && { boxShadow: `0 0 0 100vmax ${color}`, clipPath: 'inset(0 -100vmax)' }),
  }) as ViewStyle;
