import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { deleteFile } from '../delete-file';
import { trackDialog } from '../open-dialogs';
import type { ImagePickerSource, PickedImage } from './contract';

const sources = {
  library: {
    requestPermission: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
    open: ImagePicker.launchImageLibraryAsync,
  },
  camera: {
    requestPermission: () => ImagePicker.requestCameraPermissionsAsync(),
    open: ImagePicker.launchCameraAsync,
  },
};

const pick = async (source: ImagePickerSource): Promise<PickedImage> => {
  const { requestPermission, open } = sources[source];
  // Android's photo picker needs no permission, so the app doesn't ask for one. On older versions, it would
  // have to ask for access to the whole storage.
  const needsNoPermission = source === 'library' && Platform.OS === 'android';
  if (!needsNoPermission && (await requestPermission()).status !== 'granted')
    return { outcome: 'denied' };
  const picked = await open({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [4, 4],
    base64: true,
    quality: 0,
    presentationStyle: ImagePicker.UIImagePickerPresentationStyle.AUTOMATIC,
  }).catch((error) => {
    // On Android 7 to 9, the camera also needs the permission for the storage. A refusal is recognized by the
    // error's message, because release builds change the error's code.
    if (/rejected permissions/.test(error?.message)) return undefined;
    throw error;
  });
  if (!picked) return { outcome: 'denied' };
  const { assets } = picked;
  if (!assets?.length) return { outcome: 'cancelled' };
  const [{ base64, uri }] = assets;
  deleteFile(uri);
  if (!base64) throw new Error('The image could not be read');
  return { outcome: 'picked', base64 };
};

/** Lets the student choose or take a square image. Rejects if the image can't be read. */
export const pickImage = (source: ImagePickerSource) => trackDialog(pick(source));
