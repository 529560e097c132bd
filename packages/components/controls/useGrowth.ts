import type { RefAttributes } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

/** Phones let a field grow by themselves. */
export const useGrowth = ({ ref }: TextInputProps & RefAttributes<TextInputInstance>) => ref;
