import { act, screen } from '@testing-library/react-native';
import { has, play, press } from '../testing';

let mockStart: () => Promise<boolean>;
jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual<object>('@talkvane/platform'),
  openRecorder: () => ({ start: () => mockStart(), close: () => {} }),
}));

test('a microphone that is refused or fails is told of, until one listens', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  play({ type: 'Pronunciation', steps: [{ text: 'Hello' }] });
  const title = 'We can’t hear you yet';
  const help = /settings/;
  for (const [start, hasTitle, hasHelp] of [
    [async () => false, true, true],
    [() => Promise.reject(new Error('In use')), true, false],
    [async () => true, false, false],
  ] as const) {
    mockStart = start;
    await act(async () => press('Record your voice'));
    expect([!!screen.queryByText(title), !!screen.queryByText(help)]).toEqual([hasTitle, hasHelp]);
    expect(has('Next')).toBe(false);
  }
});
