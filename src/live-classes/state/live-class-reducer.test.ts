import { LiveClassStatusType, type LiveClass } from '../data/live-class';
import {
  dueStep,
  initialLiveClassState,
  liveClassReducer,
  LiveClassReducerActionType as Type,
  secondsUntil,
  shownSeconds,
} from './live-class-reducer';

const signup = { signupStartWindowSeconds: 600, signupEndWindowSeconds: 180 };
const classes = (...statuses: (LiveClassStatusType | null)[]) =>
  statuses.map((liveClassStatus, id) => ({ id, liveClassStatus }) as LiveClass);
const holding = (...statuses: (LiveClassStatusType | null)[]) =>
  liveClassReducer(
    { ...initialLiveClassState, active: true },
    { type: Type.UPDATE_CLASSES, liveClasses: classes(...statuses), beginTime: 1 },
  );

test.each([
  [601, undefined, 1],
  [600, 'signup', 420],
  [181, 'signup', 1],
  [180, 'next-classes', 0],
  [1, 'next-classes', 0],
  [0, undefined, 0],
])('%i s before the class: the step is %s, the countdown %i s', (secondsLeft, due, shown) => {
  expect(dueStep(holding(null), secondsLeft, signup)).toBe(due);
  expect(shownSeconds(secondsLeft, signup)).toBe(shown);
});

test('a timer that fires slightly late doesn’t skip a second', () => {
  expect(secondsUntil(180_000, 3)).toBe(180);
});

test('no sign-up step is due for students who have booked a class or are signed out', () => {
  expect(dueStep(holding('SIGNED_UP'), 400, signup)).toBeUndefined();
  expect(dueStep(initialLiveClassState, 100, signup)).toBeUndefined();
});

test('the overall status is that of the class with which the student is furthest', () => {
  expect(holding('COMPLETE', null, 'LOCKED').status).toBe('waiting-for-next-class');
  expect(holding(null, 'SIGNED_UP').status).toBe('signed-up');
  expect(holding('SIGNED_UP', 'READY').status).toBe('class-ready');
  expect(holding('READY', 'JOINED').status).toBe('joined');
  const joined = liveClassReducer(holding('READY', null), {
    type: Type.UPDATE_LIVE_CLASS_STATUS,
    id: 0,
    status: 'JOINED',
  });
  expect(joined.status).toBe('joined');
  expect(liveClassReducer(joined, { type: Type.DEACTIVATE })).toMatchObject({
    status: 'waiting-for-next-class',
    liveClasses: null,
    beginTime: 0,
  });
});
