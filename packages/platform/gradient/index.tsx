import { LinearGradient as Gradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from './contract';

export type { LinearGradientProps };

const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

export const LinearGradient = ({ isAcross, ...gradient }: LinearGradientProps) => (
  <Gradient {...gradient} {...(isAcross && across)} />
);
