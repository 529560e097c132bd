export {
  FontAwesomePro,
  FontAwesomeProLight,
  FontAwesomeProSolid,
  isGlyphName,
  type GlyphName,
} from '@talkvane/components';
