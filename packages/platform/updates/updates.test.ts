import { renderHook } from '@testing-library/react-native';
import { reloadAsync } from 'expo-updates';
import { AppState, NativeModules } from 'react-native';
import { syncUpdate } from '.';
import { useUnfinished } from '../cover';
import { joinMeeting } from '../meetings';
import { pickPicture } from '../pictures/pictures';
import { askForMicrophone } from '../recorder/recorder';
import { videoLessons } from '../video-lessons';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  setUpdateRequestHeadersOverride: () => {},
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => ({ isNew: true }),
  reloadAsync: jest.fn(async () => {}),
}));

let mockTapPush: () => void;
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: () => void) => (mockTapPush = listener),
}));

/** Android pauses the app for it, and hands over the answer before the app goes on. */
const mockWindow = async () => {
  await null;
  leave();
  return { status: 'granted', assets: [{ base64: 'AAAA' }] };
};
jest.mock('expo-audio', () => ({
  RecordingPresets: {},
  getRecordingPermissionsAsync: async () => ({ status: 'undetermined' }),
  requestRecordingPermissionsAsync: () => mockWindow(),
}));
jest.mock('expo-image-picker', () => ({
  UIImagePickerPresentationStyle: {},
  requestMediaLibraryPermissionsAsync: () => mockWindow(),
  launchImageLibraryAsync: () => mockWindow(),
}));
NativeModules.RNZoomSDK = { isInitialized: async () => true, joinMeeting: async () => 0 };
NativeModules.EnglishCentral = { startPlayerWithDialogId: async () => {} };

const tell = (state: 'active' | 'background' | 'inactive') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
const leave = () => tell('background');
const comeBack = async () => tell('active');

beforeEach(() => jest.mocked(reloadAsync).mockClear());

test('new code starts when the student comes back, or at once', async () => {
  leave();
  await comeBack();
  await syncUpdate('key', { install: 'on-next-resume' });
  tell('inactive');
  await comeBack();
  expect(reloadAsync).not.toHaveBeenCalled();
  leave();
  await comeBack();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  await syncUpdate('key', { install: 'immediate' });
  expect(reloadAsync).toHaveBeenCalledTimes(2);
});

const meeting = { meetingUrl: '', meetingNumber: 1, password: '', userName: '' };

test.each([
  ['the question for the microphone', askForMicrophone],
  ['the choice of a picture', () => pickPicture('library')],
  ['a video', () => videoLessons.startPlayerWithDialogId(1).then(leave)],
  ['a meeting', () => joinMeeting(meeting).then(leave)],
  ['a push', async () => [leave(), mockTapPush()]],
  [
    'unfinished work',
    async () => {
      const work = renderHook(() => useUnfinished());
      leave();
      work.unmount();
    },
  ],
])('%s keeps new code waiting until the next return', async (_, open) => {
  await syncUpdate('key', { install: 'on-next-resume' });
  await open();
  await comeBack();
  expect(reloadAsync).not.toHaveBeenCalled();
  leave();
  await comeBack();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});
