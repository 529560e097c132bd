import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Darkens and blurs all that lies behind it. */
export const Blur = () => <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />;
