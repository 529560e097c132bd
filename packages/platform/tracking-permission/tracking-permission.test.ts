import { AppState, type AppStateStatus } from 'react-native';
import { requestTrackingPermission } from './index';

test('the question waits until the app is in front, without which nobody sees it', async () => {
  const permission = jest.requireMock('expo-tracking-transparency');
  const asked = jest.spyOn(permission, 'requestTrackingPermissionsAsync');
  jest.replaceProperty(AppState, 'currentState', 'inactive');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const answer = requestTrackingPermission();
  const tell = listen.mock.calls[0][1] as (state: AppStateStatus) => void;
  tell('background');
  await null;
  expect(asked).not.toHaveBeenCalled();
  tell('active');
  await answer;
  expect(asked).toHaveBeenCalledTimes(1);
});
