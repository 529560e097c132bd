import { useState } from 'react';

/** Measures a page; `topEdge` is how far it scrolls until its footer comes into view. */
export const useLessonButtonTopEdge = () => {
  const [viewHeight, setViewHeight] = useState(0);
  const [containerHeight, setContainerHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const topEdge = containerHeight - viewHeight - footerHeight + 1;
  return { setViewHeight, setContainerHeight, setFooterHeight, topEdge };
};
