declare module 'react-native-web/dist/modules/ImageLoader' {
  /** Looks after the pictures of all `Image`. */
  const ImageLoader: { has?: (uri: string) => boolean };
  export default ImageLoader;
}
