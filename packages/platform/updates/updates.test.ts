import { reloadAsync } from 'expo-updates';
import { AppState } from 'react-native';
import { syncUpdate } from '.';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  setUpdateRequestHeadersOverride: () => {},
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => ({ isNew: true }),
  reloadAsync: jest.fn(async () => {}),
}));

const [[, turn]] = jest.mocked(AppState.addEventListener).mock.calls;
const leave = () => turn('background');
const comeBack = () => turn('active');

beforeEach(() => jest.mocked(reloadAsync).mockClear());

test('new code starts when the student comes back, or at once', async () => {
  leave();
  comeBack();
  await syncUpdate('key', { install: 'on-next-resume' });
  turn('inactive');
  comeBack();
  expect(reloadAsync).not.toHaveBeenCalled();
  leave();
  comeBack();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  await syncUpdate('key', { install: 'immediate' });
  expect(reloadAsync).toHaveBeenCalledTimes(2);
});
