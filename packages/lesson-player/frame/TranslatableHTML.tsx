import { ThemedHTML, type ThemedHTMLProps } from '../pieces';
import { TranslationSkeletonContainer } from './TranslationSkeletonContainer';
import { useSwappedText } from './useSwappedText';

/** An HTML text that switches to its translation with the lesson's translation button. */
export const TranslatableHTML = ({
  children,
  translation,
  style,
  ...props
}: ThemedHTMLProps & { translation?: string }) => (
  <TranslationSkeletonContainer hasTranslation={!!translation} style={style}>
    <ThemedHTML {...props} style={style}>
      {useSwappedText(children, translation)}
    </ThemedHTML>
  </TranslationSkeletonContainer>
);
