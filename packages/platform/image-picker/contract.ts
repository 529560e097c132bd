export type ImagePickerSource = 'library' | 'camera';

export type PickedImage =
  | { outcome: 'picked'; base64: string }
  | { outcome: 'cancelled' }
  /** The student hasn't allowed the app to use the camera or the photos. */
  | { outcome: 'denied' };
