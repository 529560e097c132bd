import { QueryObserver } from '@tanstack/react-query';
import { AppState, type AppStateStatus } from 'react-native';

test('visible data is refetched when the student returns from the background, not after a system dialog', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { queryClient }: typeof import('./queryClient') = require('./queryClient');
  const changeAppState = async (...states: AppStateStatus[]) => {
    states.forEach((state) => listen.mock.calls.forEach(([, listener]) => listener(state)));
    await new Promise((done) => setTimeout(done));
  };
  const fetchLessons = jest.fn(async () => 'lessons');
  queryClient.mount();
  const stop = new QueryObserver(queryClient, {
    queryKey: ['lessons'],
    queryFn: fetchLessons,
  }).subscribe(() => {});
  await queryClient.fetchQuery({ queryKey: ['lessons'], queryFn: fetchLessons });
  expect(fetchLessons).toHaveBeenCalledTimes(1);
  await changeAppState('inactive', 'active');
  expect(fetchLessons).toHaveBeenCalledTimes(1);
  await changeAppState('inactive', 'background', 'active');
  expect(fetchLessons).toHaveBeenCalledTimes(2);
  stop();
  queryClient.unmount();
  queryClient.clear();
});

test('a failed query is refetched automatically until it succeeds', async () => {
  jest.useFakeTimers();
  const { queryClient }: typeof import('./queryClient') = require('./queryClient');
  const fetchLevel = jest.fn(async () => 'level 2').mockRejectedValueOnce(new Error('In trouble'));
  const level = new QueryObserver(queryClient, {
    queryKey: ['level'],
    queryFn: fetchLevel,
    retry: false,
  });
  const stop = level.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(14_000);
  expect(level.getCurrentResult().isError).toBe(true);
  await jest.advanceTimersByTimeAsync(2000);
  expect(level.getCurrentResult().data).toBe('level 2');
  stop();
  queryClient.clear();
  jest.useRealTimers();
});
