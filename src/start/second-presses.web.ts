const CONTROL = 'a,button,input,select,textarea,[tabindex],[role=option]';
const HALF_SECOND = 500;
/** Two presses of one finger meet about the same place. */
const NEAR = 20;

/**
 * What is pressed by a press on that: nothing that is disabled. Pages and dialogs only take the focus,
 * and keep the usual pointer, as the shade around some dialogs does.
 */
const controlOf = (target: EventTarget | null) => {
  const control = target instanceof Element && target.closest<HTMLElement>(CONTROL);
  if (!control || control.matches(':disabled')) return null;
  const isShade = control.matches('[aria-hidden=true]');
  return isShade || getComputedStyle(control).cursor !== 'auto' ? control : null;
};

const controlAt = (x: number, y: number) => controlOf(document.elementFromPoint(x, y));

/** Where somebody pressed last, and what lay there when we last looked. */
let place: { x: number; y: number; at: number; control: HTMLElement | null } | undefined;
/** For as long as it runs, what came there takes no press. */
let pause: Animation | undefined;
let nextLook = 0;
let isRefused = false;

const look = (touched: EventTarget | null = null) => {
  cancelAnimationFrame(nextLook);
  nextLook = 0;
  if (!place) return;
  // What takes no press now is still there.
  const shut = pause?.playState === 'running' ? place.control : null;
  shut?.style.setProperty('pointer-events', 'auto', 'important');
  // Browsers have a finger that meets nothing press what is next to it.
  const control = controlAt(place.x, place.y) ?? controlOf(touched);
  shut?.style.removeProperty('pointer-events');
  if (!control || control === place.control) return;
  place.control = control;
  // Unlike a style of its own, this ends by itself, and drawing the control anew leaves it alone.
  const held = control.animate({ pointerEvents: ['none', 'none'] }, HALF_SECOND);
  pause = held;
  // On a slow phone the frame that draws it began long before, so its time runs from the next one on.
  held.playbackRate = 0;
  requestAnimationFrame(() => {
    held.playbackRate = 1;
  });
};

const changes = new MutationObserver(() => {
  nextLook ||= requestAnimationFrame(() => look());
});

const forget = () => {
  place = undefined;
  pause?.cancel();
  changes.disconnect();
};

const forgetFarFrom = ({ clientX, clientY }: PointerEvent) => {
  if (place && Math.hypot(clientX - place.x, clientY - place.y) > NEAR) forget();
};

/**
 * What took the place of a pressed button takes no press for its first half second: the second of two
 * quick presses isn't meant for it, nor one that an answer came in between. Keys are never held up.
 */
export const refuseSecondPresses = () => {
  const listen = <Type extends keyof WindowEventMap>(
    type: Type,
    listener: (event: WindowEventMap[Type]) => void,
  ) => window.addEventListener(type, listener, { capture: true });

  listen('pointerdown', (event) => {
    forgetFarFrom(event);
    // It may have come without being drawn yet, or have lain below what is gone.
    if (place && (nextLook || event.timeStamp - place.at < HALF_SECOND)) look(event.target);
    isRefused = pause?.playState === 'running';
  });
  // The keyboard stays where it is.
  listen('mousedown', (event) => isRefused && event.preventDefault());
  listen('click', (event) => {
    if (!event.isTrusted || !event.detail) return;
    if (isRefused) {
      event.stopPropagation();
      event.preventDefault();
      return;
    }
    const { clientX: x, clientY: y, timeStamp: at } = event;
    place = { x, y, at, control: controlAt(x, y) };
    changes.observe(document, { childList: true, subtree: true });
  });
  // Whoever moves on, types, dictates or scrolls has seen what is there.
  listen('pointermove', forgetFarFrom);
  for (const type of ['keydown', 'input', 'wheel', 'pointercancel'] as const) listen(type, forget);
};
