export { Button as WrappingButton } from 'react-native-paper';
