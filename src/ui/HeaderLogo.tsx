import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

type Props = { whiteLogo?: boolean; style?: StyleProp<ImageStyle> };

export const HeaderLogo = ({ whiteLogo = false, style }: Props) => (
  <Image
    accessibilityLabel="Talkvane"
    source={
      whiteLogo ? require('../assets/images/logo-white.png') : require('../assets/images/logo.png')
    }
    resizeMode="contain"
    style={[styles.logo, style]}
  />
);

const styles = StyleSheet.create({ logo: { width: 91, height: 34.425, marginLeft: 20 } });
