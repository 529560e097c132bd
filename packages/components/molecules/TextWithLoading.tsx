import { memo, useState } from 'react';
import type { ColorValue } from 'react-native';
import { Skeleton } from '../pieces/Skeleton';
import { VTText, type VTTextProps } from '../base/VTText';
import { useDidUpdateEffect } from '../timing/useDidUpdateEffect';

const SWITCH_MS = 600;

type TextWithLoadingProps = Omit<VTTextProps, 'children' | 'onLayout'> & {
  isLoading?: boolean;
  originalText?: string;
  /** Replaces the original text while it is set. */
  newText?: string;
  skeletonBackgroundColor?: ColorValue;
  skeletonGradientColor?: ColorValue;
};

/** A text that can be replaced by another one. Before the new text appears, each line is a skeleton. */
export const TextWithLoading = memo(function TextWithLoading({
  isLoading = false,
  originalText,
  newText,
  lineHeight = 21,
  skeletonBackgroundColor,
  skeletonGradientColor,
  ...text
}: TextWithLoadingProps) {
  const [lines, setLines] = useState(0);
  const [shown, setShown] = useState(newText || originalText);
  const [isSwitching, setIsSwitching] = useState(false);

  useDidUpdateEffect(() => {
    setIsSwitching(!!newText);
    if (!newText) return setShown(originalText);
    const timer = setTimeout(() => {
      setShown(newText);
      setIsSwitching(false);
    }, SWITCH_MS);
    return () => clearTimeout(timer);
  }, [newText, originalText]);

  if (isLoading || isSwitching) {
    return Array.from({ length: lines }, (_, line) => (
      <Skeleton
        key={line}
        height={lineHeight - 4}
        backgroundColor={skeletonBackgroundColor}
        gradientColor={skeletonGradientColor}
        style={{ marginBottom: 4 }}
      />
    ));
  }
  if (!shown) return null;
  return (
    <VTText
      {...text}
      lineHeight={lineHeight}
      onLayout={({ nativeEvent }) => setLines(Math.floor(nativeEvent.layout.height / lineHeight))}
    >
      {shown}
    </VTText>
  );
});
