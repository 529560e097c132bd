import { useTranslation } from 'react-i18next';

/** What a screen reader calls a button that shows a glyph alone and got no name from its owner. */
export const useGlyphLabel = (name: string) => {
  const { t } = useTranslation();
  return t(`vtapp.kit.glyph.${name}`, { defaultValue: name.replace(/-/g, ' ') });
};
