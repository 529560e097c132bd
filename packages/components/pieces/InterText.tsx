import { secondaryFontFamily } from '@talkvane/themes';
import { VTText, type VTTextProps } from '../base/VTText';

/** The kit's base text in the font of titles and labels. */
export const InterText = (props: VTTextProps) => (
  <VTText fontFamily={secondaryFontFamily} {...props} />
);
