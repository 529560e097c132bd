export type PictureSource = 'library' | 'camera';

export type PickedPicture =
  | { outcome: 'picked'; base64: string }
  | { outcome: 'cancelled' }
  /** The app has no permission to use the camera or the photos. */
  | { outcome: 'denied' };
