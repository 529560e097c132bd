import { Animated, StyleSheet, type ViewStyle } from 'react-native';

/**
 * Darkens and blurs everything behind it. Has no animated wrapper, whose `opacity` would disable the blur.
 */
export const Blur = ({ opacity }: { opacity: Animated.Value }) => (
  <Animated.View style={[StyleSheet.absoluteFill, blur, { opacity }]} />
);

const blur = {
  backgroundColor: 'rgba(11, 16, 36, 0.72)',
  backdropFilter: 'blur(12px)',
} as ViewStyle;
