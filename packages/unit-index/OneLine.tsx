import { VTText, type VTTextProps } from '@talkvane/components';
import { useWindowDimensions } from 'react-native';

/** Cuts the text off after one line, unless the device enlarges fonts. */
export const OneLine = (props: VTTextProps) => (
  <VTText numberOfLines={useWindowDimensions().fontScale > 1 ? undefined : 1} {...props} />
);
