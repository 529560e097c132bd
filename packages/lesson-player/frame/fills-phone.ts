import type { ViewStyle } from 'react-native';
import { hasKeyboard } from '@talkvane/themes';

/**
 * Takes the room that a page leaves free, with its content in the middle. Beside a keyboard, whose
 * keys are explained at the foot of the page, everything stays at the top.
 */
export const fillsPhone: ViewStyle = hasKeyboard
  ? {}
  : { flexGrow: 1, justifyContent: 'center', alignContent: 'center' };
