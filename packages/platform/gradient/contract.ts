import type { LinearGradientProps as Props } from 'expo-linear-gradient';

export type LinearGradientProps = Omit<Props, 'start' | 'end' | 'dither'> & {
  /** From left to right; otherwise the colours lie below each other. */
  isAcross?: boolean;
};
