import { QueryObserver } from '@tanstack/react-query';
import { AppState, type AppStateStatus } from 'react-native';

test('what the student sees loads again on the return to the app, not after a question of its system', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { queryClient }: typeof import('./queryClient') = require('./queryClient');
  const tell = async (...states: AppStateStatus[]) => {
    states.forEach((state) => listen.mock.calls.forEach(([, listener]) => listener(state)));
    await new Promise((done) => setTimeout(done));
  };
  const ask = jest.fn(async () => 'lessons');
  queryClient.mount();
  const stop = new QueryObserver(queryClient, { queryKey: ['lessons'], queryFn: ask }).subscribe(
    () => {},
  );
  await queryClient.fetchQuery({ queryKey: ['lessons'], queryFn: ask });
  expect(ask).toHaveBeenCalledTimes(1);
  await tell('inactive', 'active');
  expect(ask).toHaveBeenCalledTimes(1);
  await tell('inactive', 'background', 'active');
  expect(ask).toHaveBeenCalledTimes(2);
  stop();
  queryClient.unmount();
  queryClient.clear();
});
