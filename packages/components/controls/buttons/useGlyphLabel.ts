import { useTranslation } from 'react-i18next';

/** Returns a name for screen readers for an icon button without a label. */
export const useGlyphLabel = (name: string) => {
  const { t } = useTranslation();
  return t(`vtapp.kit.glyph.${name}`, { defaultValue: name.replace(/-/g, ' ') });
};
