import { AppState, type AppStateStatus } from 'react-native';
import { requestTrackingPermission } from './index';

test('the tracking dialog waits until the app is active, because iOS would not show it before', async () => {
  const permission = jest.requireMock('expo-tracking-transparency');
  const request = jest.spyOn(permission, 'requestTrackingPermissionsAsync');
  jest.replaceProperty(AppState, 'currentState', 'inactive');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const requested = requestTrackingPermission();
  const listener = listen.mock.calls[0][1] as (state: AppStateStatus) => void;
  listener('background');
  await null;
  expect(request).not.toHaveBeenCalled();
  listener('active');
  await requested;
  expect(request).toHaveBeenCalledTimes(1);
});
