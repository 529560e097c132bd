import { BlurView } from 'expo-blur';
import { Animated, StyleSheet } from 'react-native';

/** Darkens and blurs everything behind it. On Android, `expo-blur` only darkens. */
export const Blur = ({ opacity }: { opacity: Animated.Value }) => (
  <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
    <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />
  </Animated.View>
);
