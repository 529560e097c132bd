import { useTranslation } from 'react-i18next';

/** Returns an icon's translated name. Screen readers need it for buttons that only contain an icon. */
export const useGlyphLabel = (name: string) => {
  const { t } = useTranslation();
  return t(`vtapp.kit.glyph.${name}`, { defaultValue: name.replace(/-/g, ' ') });
};
