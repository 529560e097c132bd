import type { GestureResponderEvent } from 'react-native';
import Pressability, { type PressHandlers } from 'react-native/Libraries/Pressability/Pressability';

const HALF_SECOND = 500;
/** Two presses of one finger meet about the same place. */
const NEAR = 20;

/** Where somebody pressed last, what, and since when it is gone. */
let last: { control: Pressability; touch: Touch; at: number; goneAt: number } | undefined;
type Touch = GestureResponderEvent['nativeEvent'];

const isMeantForAnother = (control: Pressability, cameAt: number, touch: Touch) => {
  if (!last || last.control === control) return false;
  const { pageX, pageY, timestamp } = last.touch;
  if (Math.hypot(touch.pageX - pageX, touch.pageY - pageY) > NEAR) return false;
  const since = Math.max(cameAt, last.goneAt);
  // A slow phone may have drawn for longer than that, and hears of the finger only now.
  const isQuick = since >= last.at && touch.timestamp - timestamp < HALF_SECOND;
  return isQuick || performance.now() - since < HALF_SECOND;
};

/** Has the handlers of something that has just come refuse what isn't meant for it. */
const guard = (control: Pressability, handlers: PressHandlers) => {
  const cameAt = performance.now();
  const { onStartShouldSetResponder, onResponderRelease } = handlers;
  handlers.onStartShouldSetResponder = (event) => {
    if (!isMeantForAnother(control, cameAt, event.nativeEvent))
      return onStartShouldSetResponder(event);
    // Nor is it for the card around it.
    event.stopPropagation();
    return false;
  };
  handlers.onResponderRelease = (event) => {
    last = { control, touch: event.nativeEvent, at: performance.now(), goneAt: 0 };
    onResponderRelease(event);
  };
  return handlers;
};

/**
 * What took the place of a pressed button takes no press for its first half second: the second of two
 * quick presses isn't meant for it, nor one that an answer came in between.
 */
export const refuseSecondPresses = () => {
  // All that is pressed has one of these. The toolkit promises nobody their names.
  const { getEventHandlers, reset } = Pressability.prototype;
  if (!getEventHandlers || !reset) throw new Error('The toolkit has no such Pressability any more');
  Pressability.prototype.getEventHandlers = function () {
    const handlers = guard(this, getEventHandlers.call(this));
    this.getEventHandlers = () => handlers;
    return handlers;
  };
  Pressability.prototype.reset = function () {
    if (this === last?.control) last.goneAt = performance.now();
    reset.call(this);
  };
};
