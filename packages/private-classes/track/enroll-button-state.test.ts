import { nextButtonState } from './enroll-button-state';

const busy = { isLoading: true, enrolled: false, isSettled: false };
const refetching = { isLoading: false, enrolled: false, isSettled: false };
const enrolled = { isLoading: false, enrolled: true, isSettled: true };
const failed = { isLoading: false, enrolled: false, isSettled: true };

test.each([
  ['loading after a press', 'awaiting', busy, 'loading'],
  ['still loading while the track is refetched', 'loading', refetching, 'loading'],
  ['success once the student is enrolled', 'loading', enrolled, 'success'],
  ['success even if it never showed loading', 'awaiting', enrolled, 'success'],
  ['ready for a retry after an error', 'loading', failed, 'awaiting'],
  ['no success for an earlier enrollment', 'enrolled', enrolled, 'enrolled'],
  ['loading again while success is shown', 'success', { ...enrolled, isLoading: true }, 'loading'],
] as const)('the enroll button: %s', (_, state, enrollment, next) => {
  expect(nextButtonState(state, enrollment)).toBe(next);
});
