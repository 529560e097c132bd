import { ThemedHTML, type ThemedHTMLProps } from '../pieces';
import { TranslationSkeletonContainer } from './TranslationSkeletonContainer';
import { useTranslatedText } from './useTranslatedText';

/** An HTML text that switches to its translation with the lesson's translation button. */
export const TranslatableHTML = ({
  children,
  translation,
  style,
  ...props
}: ThemedHTMLProps & { translation?: string }) => (
  <TranslationSkeletonContainer hasTranslation={!!translation} style={style}>
    <ThemedHTML {...props} style={style}>
      {useTranslatedText(children, translation)}
    </ThemedHTML>
  </TranslationSkeletonContainer>
);
