import { nextButtonState } from './enroll-button-state';

const busy = { isLoading: true, enrolled: false, isSettled: false };
const reloading = { isLoading: false, enrolled: false, isSettled: false };
const enrolled = { isLoading: false, enrolled: true, isSettled: true };
const failed = { isLoading: false, enrolled: false, isSettled: true };

test.each([
  ['a press makes it busy', 'awaiting', busy, 'loading'],
  ['it stays so while the track is loaded again', 'loading', reloading, 'loading'],
  ['then it tells that it worked', 'loading', enrolled, 'success'],
  ['so it does where it never looked busy', 'awaiting', enrolled, 'success'],
  ['a failed enrolment can be tried again', 'loading', failed, 'awaiting'],
  ['a track of old tells nothing new', 'enrolled', enrolled, 'enrolled'],
  ['another load interrupts the good news', 'success', { ...enrolled, isLoading: true }, 'loading'],
] as const)('%s', (_, state, enrolment, next) => {
  expect(nextButtonState(state, enrolment)).toBe(next);
});
