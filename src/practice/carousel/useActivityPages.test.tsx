import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ImmersionCourse } from '../immersion-course';
import { AppState } from 'react-native';
import { useActivityPages } from './useActivityPages';

const mockReport = jest.fn();
const mockToast = jest.fn();
jest.mock('./useReportUserActivityProgressApi', () => ({
  useReportUserActivityProgressApi: () => ({ reportUserActivityProgress: mockReport }),
}));
jest.mock('../../gamification/awards/useToast', () => ({
  useToast: () => ({ showCompletionToast: mockToast }),
}));

const items = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ id: from + index })) as ImmersionCourse[];

/** A school that leaves out what is finished. */
const openPages = async (count: number) => {
  let left = items(1, count);
  const fetch = jest.fn(async (page: number) => left.slice((page - 1) * 20, page * 20));
  mockReport.mockImplementation(async (id: number, completed: boolean) => {
    if (completed) left = left.filter((item) => item.id !== id);
    return { awardedPoints: 10 };
  });
  const { result } = renderHook(() => useActivityPages(fetch));
  await waitFor(() => expect(result.current.items).toBeDefined());
  return { result, fetch, ids: () => result.current.items?.map(({ id }) => id) };
};

beforeEach(() => jest.clearAllMocks());

test('finishing the 21st activity loads the second page again and takes it out', async () => {
  const { result, fetch, ids } = await openPages(27);
  await act(async () => result.current.fetchNextPage());
  await act(async () => result.current.fetchNextPage());
  expect(fetch.mock.calls.map(([page]) => page)).toEqual([1, 2]);

  await act(() => result.current.updateActivityProgress(21, true, 90));
  expect(mockReport).toHaveBeenCalledWith(21, true, 90);
  expect(fetch).toHaveBeenLastCalledWith(2);
  expect(mockToast).toHaveBeenCalledWith({ awardedPoints: 10 });
  expect(ids()).toEqual([...items(1, 20), ...items(22, 27)].map(({ id }) => id));
});

test('a page that failed is asked for again, and a report that failed goes out on the return', async () => {
  const { result, fetch, ids } = await openPages(40);
  fetch.mockRejectedValueOnce(new Error('No connection'));
  await act(async () => result.current.fetchNextPage());
  expect(ids()).toHaveLength(20);
  await act(async () => result.current.fetchNextPage());
  expect(ids()).toHaveLength(40);

  const appState = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () =>
    act(async () => appState.mock.calls.forEach(([, listener]) => listener('active')));
  const told = jest.spyOn(console, 'error').mockImplementation();
  mockReport.mockRejectedValueOnce(new Error('No connection'));
  await act(() => result.current.updateActivityProgress(3, true, 5));
  expect(ids()).toHaveLength(40);
  expect(mockToast).not.toHaveBeenCalled();
  expect(told).toHaveBeenCalled();
  await comeBack();
  await comeBack();
  expect(mockReport.mock.calls).toEqual([
    [3, true, 5],
    [3, true, 5],
  ]);
  expect(ids()).toHaveLength(39);
});

test('what the school refuses for good is not sent again', async () => {
  const { result } = await openPages(3);
  const appState = jest.spyOn(AppState, 'addEventListener');
  jest.spyOn(console, 'error').mockImplementation();
  const answer = { status: 404 } as AxiosResponse;
  mockReport.mockRejectedValueOnce(new AxiosError('Gone', undefined, undefined, {}, answer));
  await act(() => result.current.updateActivityProgress(3, true, 5));
  await act(async () => appState.mock.calls.forEach(([, listener]) => listener('active')));
  expect(mockReport).toHaveBeenCalledTimes(1);
});

test('the last activity that is finished leaves a list that is all done; unknown ones are not reported', async () => {
  const { result } = await openPages(1);
  await act(() => result.current.updateActivityProgress(77, true, 5));
  expect(mockReport).not.toHaveBeenCalled();
  await act(() => result.current.updateActivityProgress(1, true, 5));
  expect(result.current).toMatchObject({ items: [], isAllDone: true });
});
