import './start';

export { VTButton, type VTButtonProps } from './base/VTButton';
export { VTText, type VTTextProps } from './base/VTText';
export { VTTextInput, type VTTextInputProps } from './base/VTTextInput';
export { isGlyphName, type GlyphName } from './icons/glyphs';
export { Icon, type IconProps } from './icons/Icon';
export { FontAwesomePro, FontAwesomeProLight, FontAwesomeProSolid } from './icons/icon-sets';

export * from './styles';
