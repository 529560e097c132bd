import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createState } from '../testing/createAppWrapper';
import { QueryView } from '../ui';

test('an error stays visible during automatic retries, and its button is busy after a press', async () => {
  jest.useFakeTimers();
  const requests: { resolve: (level: string) => void; reject: (error: Error) => void }[] = [];
  const Level = () => {
    const query = useQuery({
      queryKey: ['level'],
      queryFn: () =>
        new Promise<string>((resolve, reject) => {
          requests.push({ resolve, reject });
        }),
    });
    return (
      <QueryView query={query} skeleton={<Text>A moment</Text>}>
        {(level) => <Text>{level}</Text>}
      </QueryView>
    );
  };
  const page = (
    <QueryClientProvider client={createState().queryClient}>
      <Level />
    </QueryClientProvider>
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const fail = async () => {
    requests.at(-1)!.reject(new Error('In trouble'));
    await wait(0);
  };
  const button = () => screen.getByRole('button', { name: 'Try again' });
  render(page);
  await wait(500);
  screen.getByText('A moment');
  await fail();

  const before = button();
  await wait(15_000);
  expect(requests).toHaveLength(2);
  expect(button()).toBe(before);
  expect(button()).not.toBeBusy();
  await fail();

  fireEvent.press(button());
  await wait(0);
  expect(requests).toHaveLength(3);
  expect(button()).toBeBusy();
  await fail();
  expect(button()).not.toBeBusy();

  screen.unmount();
  render(page);
  await wait(500);
  screen.getByText('A moment');
  requests.at(-1)!.resolve('Level 2');
  await wait(0);
  screen.getByText('Level 2');
  screen.unmount();
  jest.useRealTimers();
});
