import type { ModalProps } from 'react-native';

/** For every window of a phone: without them an iPhone that lies on its side would turn. */
export const anyOrientation: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
];
