/** The toolkit's activity indicator under the kit's name. */
export { ActivityIndicator as Loading } from 'react-native-paper';
