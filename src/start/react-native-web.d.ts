declare module 'react-native-web/dist/modules/ImageLoader' {
  /** Loads and caches the pictures of all `Image` components. */
  const ImageLoader: { has?: (uri: string) => boolean };
  export default ImageLoader;
}
