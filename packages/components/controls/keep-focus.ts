const STOP = 'button:enabled,input:enabled,textarea:enabled,a[href],[tabindex="0"]';
const HEADING = 'h1,h2,h3,h4,h5,h6';
export const isSeen = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

export const hasFocus = () => {
  const focused = document.activeElement;
  return !!focused && focused !== document.body && isSeen(focused);
};

export const leadTo = (goal: HTMLElement) => {
  // What can't be pressed takes the focus only to be read out.
  if (!goal.matches(STOP)) {
    goal.tabIndex = -1;
    Object.assign(goal.style, { outline: 'none', boxShadow: 'none' });
  }
  goal.focus({ preventScroll: true });
};

type Lost = {
  /** Where the student was when the keyboard came to it. */
  where: unknown;
  /** It is still there, but takes no presses now. */
  isDisabled: boolean;
  /** What held it and is still there, the closest first. */
  around: Element[];
  isAfter: (place: Node) => boolean;
  /** What came since. */
  fresh: Element[];
};

/** The stop after the one that was lost, else the one before, as close as there is one. */
export const findBeside = ({ around, isAfter }: Lost, title?: HTMLElement) => {
  for (const parent of around) {
    const stops = [...parent.querySelectorAll<HTMLElement>(STOP)].filter(isSeen);
    const goal = stops.find(isAfter) ?? (title && parent.contains(title) ? title : stops.at(-1));
    if (goal) return goal;
  }
};

/** What took the place of the one that was lost: its question or heading, its first words or stop. */
export const findNews = ({ around: [parent], fresh }: Lost, title?: HTMLElement) => {
  const seen = (selector: string) =>
    fresh
      .filter((element) => parent.contains(element))
      .flatMap((element) => [element, ...element.querySelectorAll<HTMLElement>('*')])
      .filter((element) => element.matches(selector) && isSeen(element)) as HTMLElement[];
  const [stop] = seen(STOP);
  const words = seen('[dir=auto]:not([aria-hidden=true],[aria-hidden=true] *)').filter(
    (text) => !stop || text.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  const find = (selector: string) => words.find((text) => text.matches(selector));
  if (title && fresh.some((element) => element.contains(title))) return title;
  return find('[aria-live]') ?? find(HEADING) ?? words.at(0) ?? stop;
};

/** A held key presses once, though its press has led the keyboard on to what it would press next. */
const pressOnce = (event: KeyboardEvent) => {
  if (!event.repeat || event.key !== 'Enter' || (event.target as Element).matches('textarea'))
    return;
  event.preventDefault();
  event.stopPropagation();
};

/** Each looks after itself, whatever holds it. */
const areas = new Set<Element>();

/**
 * A press often takes away what was pressed, and the keyboard with it. `settle` hears of that, as of
 * all changes in the area, once nothing has changed for as long as `restMs`.
 */
export const keepFocus = (
  area: HTMLElement,
  findWhere: () => unknown,
  settle: (lost?: Lost) => void,
  restMs: number,
) => {
  /** What had the keyboard last. */
  let place: HTMLElement | undefined;
  /** Where that is. Browsers move a range along, also when what it held is taken away. */
  const spot = document.createRange();
  let where: unknown;
  let fresh: Element[] = [];
  let isWaiting = false;
  let timer: ReturnType<typeof setTimeout>;

  const remember = ({ target }: FocusEvent) => {
    place = target as HTMLElement;
    spot.selectNode(place);
    where = findWhere();
    fresh = [];
    isWaiting = false;
  };
  // Who presses with a mouse doesn't need to be led.
  const forget = ({ detail }: MouseEvent) => {
    if (detail) place = undefined;
  };
  const findLost = (): Lost | undefined => {
    if (!place || hasFocus()) return;
    const around: Element[] = [];
    for (let at = spot.startContainer as Element | null; at; at = at.parentElement) around.push(at);
    if (around.find((element) => areas.has(element)) !== area) return;
    const isDisabled = place.isConnected && place.matches(':disabled');
    if (place.isConnected && !isDisabled && isSeen(place)) {
      if (isWaiting) leadTo(place);
      return;
    }
    isWaiting = isDisabled;
    const isAfter = (stop: Node) => spot.comparePoint(stop, 0) > 0;
    return { where, isDisabled, around, isAfter, fresh };
  };
  const settleSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(() => settle(findLost()), restMs);
  };
  const follow = (changes: MutationRecord[]) => {
    if (place && !place.isConnected) {
      const added = changes.flatMap(({ addedNodes }) => [...addedNodes]);
      fresh.push(...added.filter((node) => node instanceof Element));
    }
    settleSoon();
  };

  settleSoon();
  areas.add(area);
  area.addEventListener('focusin', remember);
  area.addEventListener('click', forget, true);
  area.addEventListener('keydown', pressOnce, true);
  const observer = new MutationObserver(follow);
  observer.observe(area, { childList: true, subtree: true, attributeFilter: ['disabled'] });
  return () => {
    clearTimeout(timer);
    areas.delete(area);
    area.removeEventListener('focusin', remember);
    area.removeEventListener('click', forget, true);
    area.removeEventListener('keydown', pressOnce, true);
    observer.disconnect();
  };
};
