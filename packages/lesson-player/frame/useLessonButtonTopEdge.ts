import { useSafeState } from '@talkvane/components';

/** Measures a page. `topEdge` is the scroll offset at which the page's footer comes into view. */
export const useLessonButtonTopEdge = () => {
  const [viewHeight, setViewHeight] = useSafeState(0);
  const [containerHeight, setContainerHeight] = useSafeState(0);
  const [footerHeight, setFooterHeight] = useSafeState(0);
  const topEdge = containerHeight - viewHeight - footerHeight + 1;
  return { setViewHeight, setContainerHeight, setFooterHeight, topEdge };
};
