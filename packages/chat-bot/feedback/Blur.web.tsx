import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Darkens and blurs all that lies behind it. */
export const Blur = () => <View style={[StyleSheet.absoluteFill, blur]} />;

const blur = {
  backgroundColor: 'rgba(11, 16, 36, 0.72)',
  backdropFilter: 'blur(12px)',
} as ViewStyle;
