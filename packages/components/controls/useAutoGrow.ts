import type { RefAttributes } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

/** No-op: on phones, a multiline field grows automatically. */
export const useAutoGrow = ({ ref }: TextInputProps & RefAttributes<TextInputInstance>) => ref;
