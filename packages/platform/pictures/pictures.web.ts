import * as ImagePicker from 'expo-image-picker';
import type { PickedPicture, PictureSource } from './contract';

/** In pixels. Larger than any place that shows the picture, and small enough to upload quickly. */
const MAX_SIDE = 512;

/** Crops a picture to a square JPEG, because browsers, unlike phones, return the original file. */
const toSquareJpeg = async (file: Blob) => {
  const picture = await createImageBitmap(file).catch(() => {
    throw new Error('The picture could not be read');
  });
  const { width, height } = picture;
  const cut = Math.min(width, height);
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = Math.min(cut, MAX_SIDE);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be drawn');
  // JPEG has no transparency, so transparent areas would turn black.
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(
    picture,
    (width - cut) / 2,
    (height - cut) / 2,
    cut,
    cut,
    0,
    0,
    canvas.width,
    canvas.height,
  );
  picture.close();
  return canvas.toDataURL('image/jpeg', 0.8).split(',')[1];
};

/** Lets the student choose or take a picture. Rejects when it can't be read. */
export const pickPicture = async (source: PictureSource): Promise<PickedPicture> => {
  const open =
    source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const { assets } = await open({ mediaTypes: ['images'] });
  const file = assets?.[0]?.file;
  if (!file) return { outcome: 'cancelled' };
  return { outcome: 'picked', base64: await toSquareJpeg(file) };
};
