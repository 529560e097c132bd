/** A plain image: phones don't need lazy loading, because only browsers know what is outside the viewport. */
export { Image as LazyImage } from 'react-native';
