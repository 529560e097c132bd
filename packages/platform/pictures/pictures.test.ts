import * as ImagePicker from 'expo-image-picker';
import { pickPicture } from './pictures';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ status: 'granted' }),
  launchCameraAsync: jest.fn(),
  UIImagePickerPresentationStyle: {},
}));

test('a camera counts as denied if an older Android refuses the storage permission', async () => {
  const open = jest.mocked(ImagePicker.launchCameraAsync);
  open.mockRejectedValueOnce(new Error('→ Caused by: User rejected permissions'));
  expect(await pickPicture('camera')).toEqual({ outcome: 'denied' });
  open.mockRejectedValueOnce(new Error('No camera'));
  await expect(pickPicture('camera')).rejects.toThrow('No camera');
});
