import type { StyleProp, TextStyle } from 'react-native';
import { ThemedText2, type ThemedText2Props } from '../pieces';
import {
  TranslationSkeletonContainer,
  type TranslationSkeletonProps,
} from './TranslationSkeletonContainer';
import { useTranslatedText } from './useTranslatedText';

type TranslatableText2Props = Omit<ThemedText2Props, 'children' | 'style'> &
  Pick<
    TranslationSkeletonProps,
    'skeletonBackgroundColor' | 'skeletonGradientColor' | 'skeletonStyle'
  > & {
    children?: string;
    translation?: string;
    style?: StyleProp<TextStyle>;
  };

/** A text that switches to its translation with the lesson's translation button. */
export const TranslatableText2 = ({
  children,
  translation,
  style,
  skeletonBackgroundColor,
  skeletonGradientColor,
  skeletonStyle,
  ...props
}: TranslatableText2Props) => {
  const shown = useTranslatedText(children, translation);
  return (
    <TranslationSkeletonContainer
      hasTranslation={!!translation}
      skeletonBackgroundColor={skeletonBackgroundColor}
      skeletonGradientColor={skeletonGradientColor}
      skeletonStyle={skeletonStyle}
      style={style}
    >
      <ThemedText2 {...props} style={style}>
        {shown}
      </ThemedText2>
    </TranslationSkeletonContainer>
  );
};
