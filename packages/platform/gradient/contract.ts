import type { LinearGradientProps as Props } from 'expo-linear-gradient';

export type LinearGradientProps = Omit<Props, 'start' | 'end' | 'dither'> & {
  /** Whether the colors run from left to right, instead of from top to bottom. */
  isHorizontal?: boolean;
};
