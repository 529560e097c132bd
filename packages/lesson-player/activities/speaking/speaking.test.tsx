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

test('a microphone that is refused or fails is told of until one listens, and holds nobody up', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  play({ type: 'Pronunciation', steps: [{ text: 'Hello' }] });
  const title = 'We can’t hear you yet';
  const help = /settings/;
  expect(has('Next')).toBe(false);
  for (const [start, hasTitle, hasHelp] of [
    [async () => false, true, true],
    [() => Promise.reject(new Error('In use')), true, false],
    [async () => true, false, false],
  ] as const) {
    mockStart = start;
    await act(async () => press('Record your voice'));
    expect([!!screen.queryByText(title), !!screen.queryByText(help)]).toEqual([hasTitle, hasHelp]);
    expect(has('Next')).toBe(true);
  }
});

test('a recording ends with its microphone, and can be heard', async () => {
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
