import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { ActivityPlayerProps } from './activity-player';
import { ISCPlayerScreen } from './ISCPlayerScreen';

const mockPlayer = jest.fn<null, [ActivityPlayerProps]>(() => null);
jest.mock('./activity-player', () => ({
  ActivityPlayer: (props: ActivityPlayerProps) => mockPlayer(props),
}));

const open = () => {
  const reportActivityProgress = jest.fn();
  let close = () => {};
  const navigation = {
    setOptions: jest.fn(),
    setParams: jest.fn(),
    goBack: jest.fn(),
    addListener: (_: 'beforeRemove', listener: () => void) => {
      close = listener;
      return () => {};
    },
  };
  const route = { params: { item: { id: 9001 }, reportActivityProgress } };
  const props = { navigation, route } as unknown as ComponentProps<typeof ISCPlayerScreen>;
  render(
    <QueryClientProvider client={new QueryClient()}>
      <ISCPlayerScreen {...props} />
    </QueryClientProvider>,
  );
  const [player] = mockPlayer.mock.lastCall!;
  return { player, reports: reportActivityProgress.mock.calls, close: () => act(close) };
};

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
});
afterEach(() => {
  jest.useRealTimers();
});

test('practice time ends at the last completion, not when the screen closes', () => {
  const { player, reports, close } = open();
  player.onStart?.();
  jest.setSystemTime(200_000);
  player.onActivityComplete?.();
  jest.setSystemTime(270_500);
  player.onActivityComplete?.();
  jest.setSystemTime(360_000);
  close();
  expect(reports).toEqual([[false], [true, 270.5]]);
});

test('closing a practice activity before its end reports nothing', () => {
  const { reports, close } = open();
  close();
  expect(reports).toEqual([]);
});
