import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { deleteFile } from '../delete-file';
import { trackDialog } from '../open-dialogs';
import type { PickedPicture, PictureSource } from './contract';

const sources = {
  library: {
    ask: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
    open: ImagePicker.launchImageLibraryAsync,
  },
  camera: {
    ask: () => ImagePicker.requestCameraPermissionsAsync(),
    open: ImagePicker.launchCameraAsync,
  },
};

const pick = async (source: PictureSource): Promise<PickedPicture> => {
  const { ask, open } = sources[source];
  // Android's photo picker needs no permission. Asking would request the whole storage on older versions.
  const isFree = source === 'library' && Platform.OS === 'android';
  if (!isFree && (await ask()).status !== 'granted') return { outcome: 'denied' };
  const picked = await open({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [4, 4],
    base64: true,
    quality: 0,
    presentationStyle: ImagePicker.UIImagePickerPresentationStyle.AUTOMATIC,
  }).catch((error) => {
    // Android 7 to 9 also ask for the storage permission, because the camera saves its picture there. In
    // release builds, only this message identifies a refusal.
    if (/rejected permissions/.test(error?.message)) return undefined;
    throw error;
  });
  if (!picked) return { outcome: 'denied' };
  const { assets } = picked;
  if (!assets?.length) return { outcome: 'cancelled' };
  const [{ base64, uri }] = assets;
  deleteFile(uri);
  if (!base64) throw new Error('The picture could not be read');
  return { outcome: 'picked', base64 };
};

/** Lets the student choose or take a square picture. Rejects when it can't be read. */
export const pickPicture = (source: PictureSource) => trackDialog(pick(source));
