import { Image } from 'react-native';

/** A party popper as an image, because not every device has the emoji. */
export const ConfetiIcon = () => (
  <Image
    aria-hidden
    source={require('../../assets/images/practice/party-popper.png')}
    style={{ width: 50, height: 50 }}
  />
);
