import * as ImagePicker from 'expo-image-picker';
import { pickImage } from './image-picker';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ status: 'granted' }),
  launchCameraAsync: jest.fn(),
  UIImagePickerPresentationStyle: {},
}));

test('the camera counts as denied if an older Android refuses the storage permission', async () => {
  const open = jest.mocked(ImagePicker.launchCameraAsync);
  open.mockRejectedValueOnce(new Error('→ Caused by: User rejected permissions'));
  expect(await pickImage('camera')).toEqual({ outcome: 'denied' });
  open.mockRejectedValueOnce(new Error('No camera'));
  await expect(pickImage('camera')).rejects.toThrow('No camera');
});
