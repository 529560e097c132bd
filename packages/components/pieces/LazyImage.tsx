/** A normal image, because phones don't support lazy loading. */
export { Image as LazyImage } from 'react-native';
