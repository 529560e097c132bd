import { VTText, type VTTextProps } from '@talkvane/components';
import { useWindowDimensions } from 'react-native';

/** A text of one line, unless the device enlarges it. */
export const OneLine = (props: VTTextProps) => (
  <VTText numberOfLines={useWindowDimensions().fontScale > 1 ? undefined : 1} {...props} />
);
