import type { ViewStyle } from 'react-native';

/** Takes the room that a page leaves free, with its content in the middle. */
export const fillsRoom: ViewStyle = {
  flexGrow: 1,
  justifyContent: 'center',
  alignContent: 'center',
};
