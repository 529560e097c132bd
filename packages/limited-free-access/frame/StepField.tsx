import { VTTextInput, type VTTextInputProps } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import type { Ref } from 'react';
import type { TextInput } from 'react-native';

/** A text field of a step; only the one that is typed in has a strong frame. */
export const StepField = (props: VTTextInputProps & { ref?: Ref<TextInput> }) => (
  <VTTextInput outlineColor={useStyledTheme().color.frame} {...props} />
);
