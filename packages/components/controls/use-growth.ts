import type { RefAttributes } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** Phones let a field grow by themselves. */
export const useGrowth = ({ ref }: TextInputProps & RefAttributes<TextInput>) => ref;
