import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react-native';
import { VtDefaultTheme } from '@talkvane/themes';
import { QueryClient } from '@tanstack/react-query';
import { View } from 'react-native';
import { ComponentsProvider } from '../base/ComponentsProvider';
import { createMutationCache } from './createMutationCache';
import { ToastBoundary } from './toast-host-context';
import { toast, useToastMessage } from './toast';
import { ToastDefault, type ToastDefaultProps } from './ToastDefault';
import { ToastProvider } from './ToastProvider';

const { colors } = VtDefaultTheme;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a toast's action runs before the toast closes", () => {
  const calls: string[] = [];
  render(
    <ComponentsProvider>
      <ToastDefault
        message="Taken"
        buttonLabel="Log in"
        onPressButton={() => calls.push('action')}
        onClose={() => calls.push('close')}
      />
    </ComponentsProvider>,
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
])('a toast of type %s has the right text color', (type, color) => {
  render(
    <ComponentsProvider>
      <ToastDefault message="Told" type={type} />
    </ComponentsProvider>,
  );
  expect(screen.getByText('Told')).toHaveStyle({ color });
});

test('a persistent toast stays until its pages close, and other toasts disappear automatically', async () => {
  const app = (isFlowOpen: boolean) => (
    <ComponentsProvider>
      <ToastProvider>{isFlowOpen && <ToastProvider />}</ToastProvider>
    </ComponentsProvider>
  );
  const { showToast } = renderHook(useToastMessage).result.current;
  const { rerender } = render(app(true));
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

test('a successful retry hides the error toast, but no other toast', async () => {
  const { showToast } = renderHook(useToastMessage).result.current;
  render(
    <ComponentsProvider>
      <ToastProvider />
    </ComponentsProvider>,
  );
  const client = new QueryClient({ mutationCache: createMutationCache() });
  const runMutation = (mutationFn: () => Promise<unknown>) =>
    client
      .getMutationCache()
      .build(client, { mutationFn })
      .execute(undefined)
      .catch(() => {});
  const press = (mutationFn: () => Promise<unknown>) => act(() => runMutation(mutationFn));
  await press(() => Promise.reject(new Error('offline')));
  screen.getByText(/unablePerformAction|didn't work/);
  await press(() => Promise.resolve());
  expect(screen.queryByText(/unablePerformAction|didn't work/)).toBeNull();

  // An action that began before the failure isn't a retry. Its success doesn't hide the error.
  let finish = (_: unknown) => {};
  const slow = runMutation(() => new Promise((resolve) => (finish = resolve)));
  jest.advanceTimersByTime(1000);
  await press(() => Promise.reject(new Error('offline')));
  finish(true);
  await act(() => slow);
  screen.getByText(/unablePerformAction|didn't work/);

  await act(async () => showToast({ message: 'Copied' }));
  await press(() => Promise.resolve());
  screen.getByText('Copied');
});

test('a toast host renders its own toast types, and a double tap on them does not reach the page', async () => {
  const config = {
    badge: ({ props }: { props: ToastDefaultProps }) => <ToastDefault {...props} />,
  };
  render(
    <ComponentsProvider>
      <ToastProvider config={config} />
    </ComponentsProvider>,
  );
  await act(async () =>
    toast.show({ type: 'badge', props: { message: 'A medal' }, visibilityTime: 20_000 }),
  );
  act(() => jest.advanceTimersByTime(19_000));
  // After a tap on the toast, an invisible view covers the page for a moment. It blocks the second tap of a
  // double tap.
  const isCovered = () => JSON.stringify(screen.toJSON()).includes('"pointerEvents":"auto"');
  expect(isCovered()).toBe(false);
  fireEvent(screen.getByText('A medal'), 'touchEnd');
  expect(isCovered()).toBe(true);
  act(() => jest.advanceTimersByTime(300));
  expect(isCovered()).toBe(false);
  await act(async () => toast.hide());
  expect(screen.queryByText('A medal')).toBeNull();
});

test('toasts appear in the open modal, even after the page behind it has re-rendered', async () => {
  const app = (count: number, isModalOpen: boolean) => (
    <ComponentsProvider>
      <ToastProvider config={{ [`kind${count}`]: () => null }}>
        {isModalOpen && (
          <ToastBoundary>
            <View testID="modal">
              <ToastProvider />
            </View>
          </ToastBoundary>
        )}
      </ToastProvider>
    </ComponentsProvider>
  );
  const { showToast } = renderHook(useToastMessage).result.current;
  const { rerender } = render(app(1, false));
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
