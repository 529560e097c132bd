import { Image } from 'react-native';

/** Drawn, since not every device has letters for it. */
export const ConfetiIcon = () => (
  <Image
    aria-hidden
    source={require('../../assets/images/practice/party-popper.png')}
    style={{ width: 50, height: 50 }}
  />
);
