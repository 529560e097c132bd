import { storage } from '@talkvane/platform';
import { act, renderHook } from '@testing-library/react-native';
import { usePersistState } from './usePersistState';

test('a malformed value in the storage is ignored, but not deleted', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await storage.setItem('viewed', '{true');
  jest.spyOn(storage, 'peek').mockReturnValue('{true');
  const { result } = renderHook(() => usePersistState('viewed'));
  await act(async () => {});
  expect(result.current[0]).toBeUndefined();
  expect(await storage.getItem('viewed')).toBe('{true');
});
