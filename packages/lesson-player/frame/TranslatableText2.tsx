import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useDidUpdateEffect } from '@talkvane/components';
import { ThemedText2, type ThemedText2Props } from '../atoms';
import { useLessonContext } from '../provider';
import {
  TranslationSkeletonContainer,
  type TranslationSkeletonProps,
} from './TranslationSkeletonContainer';

const SWAP_MS = 1200;

export type TranslatableText2Props = Omit<ThemedText2Props, 'children' | 'style'> &
  Pick<
    TranslationSkeletonProps,
    'skeletonBackgroundColor' | 'skeletonGradientColor' | 'skeletonStyle'
  > & {
    children?: string;
    translation?: string;
    style?: StyleProp<TextStyle>;
  };

/** A text of the lesson that follows the student's switch between the languages. */
export const TranslatableText2 = ({
  children = '',
  translation,
  style,
  skeletonBackgroundColor,
  skeletonGradientColor,
  skeletonStyle,
  ...props
}: TranslatableText2Props) => {
  const { translationActive } = useLessonContext();
  const wanted = (translationActive && translation) || children;
  const [shown, setShown] = useState(wanted);

  useDidUpdateEffect(() => {
    if (!translation) return;
    // In the middle of the time in which the bars hide it.
    const timer = setTimeout(() => setShown(wanted), SWAP_MS / 2);
    return () => clearTimeout(timer);
  }, [translationActive, children, translation]);

  return (
    <TranslationSkeletonContainer
      animationDuration={SWAP_MS}
      hasTranslation={!!translation}
      skeletonBackgroundColor={skeletonBackgroundColor}
      skeletonGradientColor={skeletonGradientColor}
      skeletonStyle={skeletonStyle}
      style={style}
    >
      <ThemedText2 {...props} style={style}>
        {translation ? shown : children}
      </ThemedText2>
    </TranslationSkeletonContainer>
  );
};
