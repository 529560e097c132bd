import {
  act,
  fireEvent,
  render as draw,
  renderHook,
  screen,
  within,
} from '@testing-library/react-native';
import { VtDefaultTheme } from '@talkvane/themes';
import { QueryClient } from '@tanstack/react-query';
import { View } from 'react-native';
import { ToolkitProvider } from '../base/ToolkitProvider';
import { createMutationCache } from './createMutationCache';
import { OutOfToastReach } from './reach';
import { toast, useToastMessage } from './toast';
import { ToastDefault, type ToastDefaultProps } from './ToastDefault';
import { ToastProvider } from './ToastProvider';

const { colors } = VtDefaultTheme;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an action of a toast runs before the toast closes', () => {
  const calls: string[] = [];
  draw(
    <ToolkitProvider>
      <ToastDefault
        message="Taken"
        buttonLabel="Log in"
        onPressButton={() => calls.push('action')}
        onClose={() => calls.push('close')}
      />
    </ToolkitProvider>,
  );
  fireEvent.press(screen.getByText('Log in'));
  expect(calls).toEqual(['action', 'close']);
});

test.each<[ToastDefaultProps['type'], string]>([
  ['error', colors.background],
  ['warning', colors.toastWarningText],
  ['success', colors.toastSuccessText],
  [undefined, colors.toastSuccessText],
  ['info' as 'success', colors.toastSuccessText],
])('a toast of type %s', (type, color) => {
  draw(
    <ToolkitProvider>
      <ToastDefault message="Told" type={type} />
    </ToolkitProvider>,
  );
  expect(screen.getByText('Told')).toHaveStyle({ color });
});

test('a flow that closes takes its lasting message along, and a passing one goes by itself', async () => {
  const app = (isFlowOpen: boolean) => (
    <ToolkitProvider>
      <ToastProvider>{isFlowOpen && <ToastProvider />}</ToastProvider>
    </ToolkitProvider>
  );
  const { showToast } = renderHook(useToastMessage).result.current;
  const { rerender } = draw(app(true));
  await act(async () => showToast({ type: 'error', message: 'No such phone', autoHide: false }));
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('No such phone');
  rerender(app(false));
  await act(async () => {});
  expect(screen.queryByText('No such phone')).toBeNull();

  await act(async () => showToast({ type: 'success', message: 'Copied' }));
  screen.getByText('Copied');
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.queryByText('Copied')).toBeNull();
});

test('a press that works takes away the news that one had failed, and no other', async () => {
  const { showToast } = renderHook(useToastMessage).result.current;
  draw(
    <ToolkitProvider>
      <ToastProvider />
    </ToolkitProvider>,
  );
  const client = new QueryClient({ mutationCache: createMutationCache() });
  const ask = (mutationFn: () => Promise<unknown>) =>
    client
      .getMutationCache()
      .build(client, { mutationFn })
      .execute(undefined)
      .catch(() => {});
  const press = (mutationFn: () => Promise<unknown>) => act(() => ask(mutationFn));
  await press(() => Promise.reject(new Error('offline')));
  screen.getByText(/unablePerformAction|didn't work/);
  await press(() => Promise.resolve());
  expect(screen.queryByText(/unablePerformAction|didn't work/)).toBeNull();

  // What was pressed before is no other try, however late its answer comes.
  let answer = (_: unknown) => {};
  const slow = ask(() => new Promise((resolve) => (answer = resolve)));
  jest.advanceTimersByTime(1000);
  await press(() => Promise.reject(new Error('offline')));
  answer(true);
  await act(() => slow);
  screen.getByText(/unablePerformAction|didn't work/);

  await act(async () => showToast({ message: 'Copied' }));
  await press(() => Promise.resolve());
  screen.getByText('Copied');
});

test('a host draws the kinds of its own', async () => {
  const config = {
    badge: ({ props }: { props: ToastDefaultProps }) => <ToastDefault {...props} />,
  };
  draw(
    <ToolkitProvider>
      <ToastProvider config={config} />
    </ToolkitProvider>,
  );
  await act(async () =>
    toast.show({ type: 'badge', props: { message: 'A medal' }, visibilityTime: 20_000 }),
  );
  act(() => jest.advanceTimersByTime(19_000));
  // A second press on it was meant for nothing beneath.
  const isCovered = () => JSON.stringify(screen.toJSON()).includes('"pointerEvents":"auto"');
  expect(isCovered()).toBe(false);
  fireEvent(screen.getByText('A medal'), 'touchEnd');
  expect(isCovered()).toBe(true);
  act(() => jest.advanceTimersByTime(300));
  expect(isCovered()).toBe(false);
  await act(async () => toast.hide());
  expect(screen.queryByText('A medal')).toBeNull();
});

test('the host of an open modal is in front, however often the page below is drawn again', async () => {
  const app = (count: number, isModalOpen: boolean) => (
    <ToolkitProvider>
      <ToastProvider config={{ [`kind${count}`]: () => null }}>
        {isModalOpen && (
          <OutOfToastReach>
            <View testID="modal">
              <ToastProvider />
            </View>
          </OutOfToastReach>
        )}
      </ToastProvider>
    </ToolkitProvider>
  );
  const { showToast } = renderHook(useToastMessage).result.current;
  const { rerender } = draw(app(1, false));
  await act(async () => showToast({ message: 'On the page' }));
  rerender(app(1, true));
  await act(async () => jest.advanceTimersByTime(10_000));
  rerender(app(2, true));
  await act(async () => showToast({ message: 'In the modal' }));
  within(screen.getByTestId('modal')).getByText('In the modal');

  rerender(app(2, false));
  await act(async () => showToast({ message: 'On the page again' }));
  screen.getByText('On the page again');
});
