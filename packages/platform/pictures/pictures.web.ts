import * as ImagePicker from 'expo-image-picker';
import type { PickedPicture, PictureSource } from './contract';

/** Larger than any place that shows the picture, and small to send whatever the camera made. */
const LONGEST_SIDE = 512;

/** Browsers hand over the file as it is, so its middle is cut out and written as a JPEG here. */
const toSquareJpeg = async (file: Blob) => {
  const picture = await createImageBitmap(file).catch(() => {
    throw new Error('The picture could not be read');
  });
  const { width, height } = picture;
  const cut = Math.min(width, height);
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = Math.min(cut, LONGEST_SIDE);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be drawn');
  // A JPEG has no see-through places; they would turn black.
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
