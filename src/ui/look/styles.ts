import { StyleSheet } from 'react-native';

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
  title: { fontSize: 24, marginVertical: 15 },
  subtitle: { fontSize: 18, marginVertical: 10 },
  h4: { fontSize: 16, fontWeight: 'bold' },
  h5: { fontSize: 14, fontWeight: 'bold' },
  paragraph: { fontSize: 16 },
  small: { fontSize: 12 },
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
