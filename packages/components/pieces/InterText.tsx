import { secondaryFontFamily } from '@talkvane/themes';
import { VTText, type VTTextProps } from '../base/VTText';

/** `VTText` in the font of titles and labels. */
export const InterText = (props: VTTextProps) => (
  <VTText fontFamily={secondaryFontFamily} {...props} />
);
