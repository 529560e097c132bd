/** A picture that may lie out of sight; only browsers can tell. */
export { Image as LateImage } from 'react-native';
