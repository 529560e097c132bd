import { act, screen } from '@testing-library/react-native';
import { has, play, press } from '../testing';

let mockStart: () => Promise<boolean>;
let mockStatus = { isRecording: true };
jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual<object>('@talkvane/platform'),
  openRecorder: () => ({
    start: () => mockStart(),
    status: () => mockStatus,
    stop: async () => 'file:///spoken.m4a',
    close: () => {},
  }),
}));

const refused = { start: async () => false, hasTitle: true, hasHelp: true };
const failing = {
  start: () => Promise.reject(new Error('In use')),
  hasTitle: true,
  hasHelp: false,
};
const listening = { start: async () => true, hasTitle: false, hasHelp: false };

test.each([
  ['is refused', [refused, failing, listening]],
  ['fails', [failing, refused, listening]],
])('a microphone that %s shows a message, and the student can continue', async (_, tries) => {
  jest.spyOn(console, 'error').mockImplementation();
  play({ type: 'Pronunciation', steps: [{ text: 'Hello' }] });
  expect(has('Next')).toBe(false);
  for (const { start, hasTitle, hasHelp } of tries) {
    mockStart = start;
    await act(async () => press('Record your voice'));
    expect(!!screen.queryByText('We can’t hear you yet')).toBe(hasTitle);
    expect(!!screen.queryByText(/settings/)).toBe(hasHelp);
    expect(has('Next')).toBe(true);
  }
});

test('a recording stops when its microphone is lost, and can still be played', async () => {
  jest.useFakeTimers();
  mockStart = async () => true;
  play({ type: 'Pronunciation', steps: [{ text: 'Hello' }] });
  await act(async () => press('Record your voice'));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(has('Stop recording')).toBe(true);
  mockStatus = { isRecording: false };
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([has('Listen to your recording'), has('Next')]).toEqual([true, true]);
  jest.useRealTimers();
});
