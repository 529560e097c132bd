import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { WAY_ON } from '../atoms';

const STOP = 'button:enabled,input:enabled,a[href],[tabindex="0"]';
/** A browser takes the keyboard from a disabled button only when it draws. */
const DRAWN_MS = 50;

const hasNone = () => !document.activeElement || document.activeElement === document.body;

/** The stop after what stood at the end of this path, else the one before, as close as there is one. */
const findBeside = (path: Element[]) => {
  for (const [index, parent] of path.entries()) {
    const child = path[index - 1];
    if (!child || !parent.isConnected) continue;
    const stops = [...parent.querySelectorAll<HTMLElement>(STOP)];
    const isAfter = (stop: Element) =>
      !!(child.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING);
    const goal = (child.isConnected && stops.find(isAfter)) || stops.at(-1);
    if (goal) return goal;
  }
};

/**
 * An answer often takes away what was pressed, and the keyboard with it. This leads it to the way on,
 * or to what lies beside, and to the top of the next slide.
 */
export const useSlideFocus = (ref: RefObject<View | null>, slide: number) => {
  const latest = useLatest(slide);

  useEffect(() => {
    // In the browser the handle of a view is its element.
    const area = ref.current as unknown as HTMLElement | null;
    if (!isWebPlatform || !area) return;
    let path: Element[] | undefined = [];
    let slideThen: number | undefined;
    let timer: ReturnType<typeof setTimeout>;
    const remember = ({ target }: FocusEvent) => {
      slideThen = latest.current;
      path = [];
      for (let at = target as Element | null; at && at !== area; at = at.parentElement)
        path.push(at);
      path.push(area);
    };
    // Who presses with a mouse has the page's shortcuts for keys.
    const forget = ({ detail }: MouseEvent) => {
      if (detail) path = undefined;
    };
    const lead = () => {
      if (!path || !hasNone() || (path[0]?.isConnected && path[0].matches(STOP))) return;
      const title = area.querySelector<HTMLElement>('h1');
      if (title) title.tabIndex = -1;
      const goal =
        slideThen === latest.current &&
        (area.querySelector<HTMLElement>(`[data-testid=${WAY_ON}] button`) ?? findBeside(path));
      (goal || title || area).focus({ preventScroll: true });
    };
    const leadSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(lead, DRAWN_MS);
    };
    leadSoon();
    area.addEventListener('focusin', remember);
    area.addEventListener('click', forget, true);
    const observer = new MutationObserver(leadSoon);
    observer.observe(area, { childList: true, subtree: true, attributeFilter: ['disabled'] });
    return () => {
      clearTimeout(timer);
      area.removeEventListener('focusin', remember);
      area.removeEventListener('click', forget, true);
      observer.disconnect();
    };
  }, [ref, latest]);
};
