import { LiveClassesStatus as All, LiveClassStatusType as Own } from '../data/live-class';
import { cardStep, nextCard, type CardStep } from './card-step';

test.each<[All | undefined, Own | null | undefined, CardStep]>([
  [All.JOINED, Own.COMPLETE, 'complete'],
  [All.JOINED, Own.JOINED, 'rejoin'],
  // The student has joined another class, so this one can't be joined.
  [All.JOINED, Own.READY, 'taken'],
  [All.CLASS_READY, Own.READY, 'join'],
  [All.CLASS_READY, null, 'taken'],
  [All.SIGNED_UP, Own.SIGNED_UP, 'teacher'],
  [All.SIGNED_UP, Own.LOCKED, 'taken'],
  [All.SIGNUP_AVAILABLE, Own.SIGNUP_CONFIRM, 'confirm'],
  [All.SIGNUP_AVAILABLE, Own.LOCKED, 'locked'],
  [All.SIGNUP_AVAILABLE, Own.SIGNUP_LESSON_SELECTION, 'signup'],
  [All.SIGNUP_AVAILABLE, undefined, 'signup'],
  [All.WAITING_FOR_CLASS, Own.LOCKED, 'waiting'],
  [All.LOADING, undefined, 'loading'],
  [undefined, undefined, 'waiting'],
])('overall status %s and own status %s: the card shows "%s"', (status, itemStatus, step) => {
  expect(cardStep(status, itemStatus)).toBe(step);
});

test.each<[CardStep[], number | undefined]>([
  [['taken', 'taken', 'teacher'], 2],
  [['complete', 'signup', 'signup'], 1],
  [['complete', 'complete'], 0],
  // While the student confirms a sign-up, the row must not scroll under their finger.
  [['locked', 'confirm'], undefined],
])('among the cards %j, the row scrolls to index %s', (steps, next) => {
  expect(nextCard(steps)).toBe(next);
});
