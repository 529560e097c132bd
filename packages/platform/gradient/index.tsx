import { LinearGradient as Gradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from './contract';

export type { LinearGradientProps };

const horizontal = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

export const LinearGradient = ({ isHorizontal, ...gradient }: LinearGradientProps) => (
  <Gradient {...gradient} {...(isHorizontal && horizontal)} />
);
