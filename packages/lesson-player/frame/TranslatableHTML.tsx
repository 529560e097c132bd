import { ThemedHTML, type ThemedHTMLProps } from '../pieces';
import { TranslationSkeletonContainer } from './TranslationSkeletonContainer';
import { useSwappedText } from './useSwappedText';

/** An editor's text that follows the student's switch between the languages. */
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
