export type PictureSource = 'library' | 'camera';

export type PickedPicture =
  | { outcome: 'picked'; base64: string }
  | { outcome: 'cancelled' }
  /** The device keeps the source from the app. */
  | { outcome: 'denied' };
