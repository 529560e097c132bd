import { useCallback, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

export const useScroll = (scrollView: RefObject<ScrollViewInstance | null>) => {
  const scrollTo = useCallback(
    ({ y }: { y: number }) => scrollView.current?.scrollTo({ y, animated: true }),
    [scrollView],
  );
  return { scrollTo };
};
