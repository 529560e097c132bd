const FOCUSABLE = 'button:enabled,input:enabled,textarea:enabled,a[href],[tabindex="0"]';
const HEADING = 'h1,h2,h3,h4,h5,h6';
export const isSeen = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

export const hasFocus = () => {
  const focused = document.activeElement;
  return !!focused && focused !== document.body && isSeen(focused);
};

export const moveFocusTo = (goal: HTMLElement) => {
  // Makes a text focusable, so that screen readers read it. Other students don't need its focus outline.
  if (!goal.matches(FOCUSABLE)) {
    goal.tabIndex = -1;
    Object.assign(goal.style, { outline: 'none', boxShadow: 'none' });
  }
  goal.focus({ preventScroll: true });
};

/** Describes the lost element, which had the focus until it disappeared or was disabled. */
type LostFocus = {
  /** The result of `findWhere` from the time when the lost element got the focus. */
  where: unknown;
  /** Whether the lost element still exists, but is disabled. */
  isDisabled: boolean;
  /** The lost element's ancestors that still exist, the closest one first. */
  ancestors: Element[];
  isAfter: (place: Node) => boolean;
  /** Elements that were added since the lost element was removed. */
  addedElements: Element[];
};

/**
 * Returns the next focusable element after the lost one. If there is none, returns the title or the last
 * focusable element before the lost one.
 */
export const findClosestFocusable = ({ ancestors, isAfter }: LostFocus, title?: HTMLElement) => {
  for (const parent of ancestors) {
    const stops = [...parent.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isSeen);
    const goal = stops.find(isAfter) ?? (title && parent.contains(title) ? title : stops.at(-1));
    if (goal) return goal;
  }
};

/**
 * Returns the new element to focus in place of the lost one. Prefers the title, then a live region, a
 * heading, any text, and a control.
 */
export const findReplacement = (
  { ancestors: [parent], addedElements }: LostFocus,
  title?: HTMLElement,
) => {
  const seen = (selector: string) =>
    addedElements
      .filter((element) => parent.contains(element))
      .flatMap((element) => [element, ...element.querySelectorAll<HTMLElement>('*')])
      .filter((element) => element.matches(selector) && isSeen(element)) as HTMLElement[];
  const [stop] = seen(FOCUSABLE);
  const words = seen('[dir=auto]:not([aria-hidden=true],[aria-hidden=true] *)').filter(
    (text) => !stop || text.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  const find = (selector: string) => words.find((text) => text.matches(selector));
  if (title && addedElements.some((element) => element.contains(title))) return title;
  return find('[aria-live]') ?? find(HEADING) ?? words.at(0) ?? stop;
};

/** Ignores the repeated events of a held Enter key, which would press the element that has the focus next. */
const ignoreKeyRepeat = (event: KeyboardEvent) => {
  if (!event.repeat || event.key !== 'Enter' || (event.target as Element).matches('textarea'))
    return;
  event.preventDefault();
  event.stopPropagation();
};

/** All areas with `keepFocus`. If they are nested, only the innermost one handles a lost focus. */
const areas = new Set<Element>();

/**
 * Notices when the focused element disappears or is disabled, often because it was pressed. Calls `settle`
 * once nothing in the area has changed for `restMs`, with the lost element if there is one.
 */
export const keepFocus = (
  area: HTMLElement,
  findWhere: () => unknown,
  settle: (lost?: LostFocus) => void,
  restMs: number,
) => {
  /** The element that had the focus last. */
  let place: HTMLElement | undefined;
  /** The position of `place`. Browsers keep a range up to date, even after its element was removed. */
  const lastPosition = document.createRange();
  let where: unknown;
  let addedElements: Element[] = [];
  let isWaiting = false;
  let timer: ReturnType<typeof setTimeout>;

  const remember = ({ target }: FocusEvent) => {
    place = target as HTMLElement;
    lastPosition.selectNode(place);
    where = findWhere();
    addedElements = [];
    isWaiting = false;
  };
  // Mouse users don't need their focus moved. For clicks by keyboard, `detail` is 0.
  const forget = ({ detail }: MouseEvent) => {
    if (detail) place = undefined;
  };
  const findLost = (): LostFocus | undefined => {
    if (!place || hasFocus()) return;
    const ancestors: Element[] = [];
    for (let at = lastPosition.startContainer as Element | null; at; at = at.parentElement)
      ancestors.push(at);
    if (ancestors.find((element) => areas.has(element)) !== area) return;
    const isDisabled = place.isConnected && place.matches(':disabled');
    if (place.isConnected && !isDisabled && isSeen(place)) {
      if (isWaiting) moveFocusTo(place);
      return;
    }
    isWaiting = isDisabled;
    const isAfter = (stop: Node) => lastPosition.comparePoint(stop, 0) > 0;
    return { where, isDisabled, ancestors, isAfter, addedElements };
  };
  const settleSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(() => settle(findLost()), restMs);
  };
  const follow = (changes: MutationRecord[]) => {
    if (place && !place.isConnected) {
      const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
      addedElements.push(...added.filter((node) => node instanceof Element));
    }
    settleSoon();
  };

  settleSoon();
  areas.add(area);
  area.addEventListener('focusin', remember);
  area.addEventListener('click', forget, true);
  area.addEventListener('keydown', ignoreKeyRepeat, true);
  const observer = new MutationObserver(follow);
  observer.observe(area, { childList: true, subtree: true, attributeFilter: ['disabled'] });
  return () => {
    clearTimeout(timer);
    areas.delete(area);
    area.removeEventListener('focusin', remember);
    area.removeEventListener('click', forget, true);
    area.removeEventListener('keydown', ignoreKeyRepeat, true);
    observer.disconnect();
  };
};
