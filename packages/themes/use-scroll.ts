import { useCallback, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

export const useScroll = (scrollView: RefObject<ScrollView | null>) => {
  const scrollTo = useCallback(
    ({ y }: { y: number }) => scrollView.current?.scrollTo({ y, animated: true }),
    [scrollView],
  );
  return { scrollTo };
};
