import { act, fireEvent, render, screen } from '@testing-library/react-native';
import Player from '../../Player';
import { LessonPlayerProvider } from '../../provider';

let mockStart: () => Promise<boolean>;
jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual<object>('@talkvane/platform'),
  openRecorder: () => ({ start: () => mockStart(), close: () => {} }),
}));

test('a microphone that is refused or fails is told of, until one listens', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <LessonPlayerProvider config={{}}>
      <Player slides={[{ type: 'Pronunciation', steps: [{ text: 'Hello' }] }]} />
    </LessonPlayerProvider>,
  );
  const title = 'We can’t hear you yet';
  const help = /settings/;
  for (const [start, hasTitle, hasHelp] of [
    [async () => false, true, true],
    [() => Promise.reject(new Error('In use')), true, false],
    [async () => true, false, false],
  ] as const) {
    mockStart = start;
    await act(async () =>
      fireEvent.press(screen.getByRole('button', { name: 'Record your voice' })),
    );
    expect([!!screen.queryByText(title), !!screen.queryByText(help)]).toEqual([hasTitle, hasHelp]);
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  }
});
