import { useEffect, useState, type RefObject } from 'react';

/** Whether a mouse or a pen hovers over the element. */
export const useHover = (element: RefObject<unknown>) => {
  const [hovered, setHovered] = useState(false);
  useEffect(() => {
    const node = element.current;
    if (!(node instanceof HTMLElement)) return;
    // A tap also triggers `pointerenter`, but only a mouse or a pen can hover.
    const enter = (event: PointerEvent) => setHovered(event.pointerType !== 'touch');
    const leave = () => setHovered(false);
    node.addEventListener('pointerenter', enter);
    node.addEventListener('pointerleave', leave);
    return () => {
      node.removeEventListener('pointerenter', enter);
      node.removeEventListener('pointerleave', leave);
    };
  }, [element]);
  return hovered;
};
