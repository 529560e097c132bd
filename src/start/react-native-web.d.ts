declare module 'react-native-web/dist/modules/ImageLoader' {
  /** Loads and caches the images of all `Image` components. */
  const ImageLoader: { has?: (uri: string) => boolean };
  export default ImageLoader;
}
