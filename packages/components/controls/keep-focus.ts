const FOCUSABLE = 'button:enabled,input:enabled,textarea:enabled,a[href],[tabindex="0"]';
const HEADING = 'h1,h2,h3,h4,h5,h6';
export const isVisible = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

export const hasFocus = () => {
  const focused = document.activeElement;
  return !!focused && focused !== document.body && isVisible(focused);
};

export const moveFocusTo = (element: HTMLElement) => {
  // Makes a text focusable. It gets no outline, because it can't be pressed.
  if (!element.matches(FOCUSABLE)) {
    element.tabIndex = -1;
    Object.assign(element.style, { outline: 'none', boxShadow: 'none' });
  }
  element.focus({ preventScroll: true });
};

/** Describes an element that lost the focus because it disappeared or was disabled. */
type LostFocus = {
  /** The page or slide on which the element had the focus, as returned by `getScope`. */
  scope: unknown;
  /** Whether the element still exists, but is disabled. It gets the focus back when it is enabled again. */
  isDisabled: boolean;
  /**
   * The ancestors of the element that lost the focus, if they are still on the page. The closest one is
   * first.
   */
  ancestors: Element[];
  isAfter: (node: Node) => boolean;
  /** Elements that were added to the page after the focused element disappeared. */
  addedElements: Element[];
};

/**
 * Returns an existing element to focus after another one has lost the focus. Prefers the next focusable
 * element, then the title, then the previous focusable element.
 */
export const findClosestFocusable = ({ ancestors, isAfter }: LostFocus, title?: HTMLElement) => {
  for (const parent of ancestors) {
    const focusable = [...parent.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isVisible);
    const closest =
      focusable.find(isAfter) ?? (title && parent.contains(title) ? title : focusable.at(-1));
    if (closest) return closest;
  }
};

/**
 * Returns a newly added element to focus after another one has lost the focus. Prefers the title, then a live
 * region, a heading, any text, and a control.
 */
export const findReplacement = (
  { ancestors: [parent], addedElements }: LostFocus,
  title?: HTMLElement,
) => {
  const findAdded = (selector: string) =>
    addedElements
      .filter((element) => parent.contains(element))
      .flatMap((element) => [element, ...element.querySelectorAll<HTMLElement>('*')])
      .filter((element) => element.matches(selector) && isVisible(element)) as HTMLElement[];
  const [control] = findAdded(FOCUSABLE);
  const texts = findAdded('[dir=auto]:not([aria-hidden=true],[aria-hidden=true] *)').filter(
    (text) => !control || text.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  const find = (selector: string) => texts.find((text) => text.matches(selector));
  if (title && addedElements.some((element) => element.contains(title))) return title;
  return find('[aria-live]') ?? find(HEADING) ?? texts.at(0) ?? control;
};

/**
 * Ignores the repeated events of a held Enter key. After the focus has moved, they would press the next
 * element.
 */
const ignoreKeyRepeat = (event: KeyboardEvent) => {
  if (!event.repeat || event.key !== 'Enter' || (event.target as Element).matches('textarea'))
    return;
  event.preventDefault();
  event.stopPropagation();
};

/** All areas that `keepFocus` watches. If areas are nested, only the innermost one handles a lost focus. */
const areas = new Set<Element>();

/**
 * Detects when the focused element of an area disappears or is disabled, so that the caller can restore the
 * focus. After each change, waits until nothing has changed for `settleMs`, and calls `onSettled`. Its
 * argument describes the element that lost the focus, if any.
 */
export const keepFocus = (
  area: HTMLElement,
  getScope: () => unknown,
  onSettled: (lost?: LostFocus) => void,
  settleMs: number,
) => {
  /** The element that had the focus last. */
  let lastFocused: HTMLElement | undefined;
  /**
   * The position of `lastFocused`, as a DOM range. The range stays valid after the element has been removed.
   */
  const lastPosition = document.createRange();
  let scope: unknown;
  let addedElements: Element[] = [];
  let isWaiting = false;
  let timer: ReturnType<typeof setTimeout>;

  const handleFocusIn = ({ target }: FocusEvent) => {
    lastFocused = target as HTMLElement;
    lastPosition.selectNode(lastFocused);
    scope = getScope();
    addedElements = [];
    isWaiting = false;
  };
  // Forgets the element after a mouse click, because only keyboard users need the focus restored. For clicks
  // by keyboard, `detail` is 0.
  const handleClick = ({ detail }: MouseEvent) => {
    if (detail) lastFocused = undefined;
  };
  const findLost = (): LostFocus | undefined => {
    if (!lastFocused || hasFocus()) return;
    const ancestors: Element[] = [];
    for (let node = lastPosition.startContainer as Element | null; node; node = node.parentElement)
      ancestors.push(node);
    if (ancestors.find((element) => areas.has(element)) !== area) return;
    const isDisabled = lastFocused.isConnected && lastFocused.matches(':disabled');
    if (lastFocused.isConnected && !isDisabled && isVisible(lastFocused)) {
      if (isWaiting) moveFocusTo(lastFocused);
      return;
    }
    isWaiting = isDisabled;
    const isAfter = (node: Node) => lastPosition.comparePoint(node, 0) > 0;
    return { scope, isDisabled, ancestors, isAfter, addedElements };
  };
  const scheduleSettled = () => {
    clearTimeout(timer);
    timer = setTimeout(() => onSettled(findLost()), settleMs);
  };
  const handleMutations = (changes: MutationRecord[]) => {
    if (lastFocused && !lastFocused.isConnected) {
      const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
      addedElements.push(...added.filter((node) => node instanceof Element));
    }
    scheduleSettled();
  };

  scheduleSettled();
  areas.add(area);
  area.addEventListener('focusin', handleFocusIn);
  area.addEventListener('click', handleClick, true);
  area.addEventListener('keydown', ignoreKeyRepeat, true);
  const observer = new MutationObserver(handleMutations);
  observer.observe(area, { childList: true, subtree: true, attributeFilter: ['disabled'] });
  return () => {
    clearTimeout(timer);
    areas.delete(area);
    area.removeEventListener('focusin', handleFocusIn);
    area.removeEventListener('click', handleClick, true);
    area.removeEventListener('keydown', ignoreKeyRepeat, true);
    observer.disconnect();
  };
};
