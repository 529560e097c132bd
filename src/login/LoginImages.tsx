import { useState } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SizeBreakpoint } from '@talkvane/themes';

const pictures = [
  require('../assets/images/login/login-1.jpg'),
  require('../assets/images/login/login-2.jpg'),
  require('../assets/images/login/login-3.jpg'),
  require('../assets/images/login/login-4.jpg'),
  require('../assets/images/login/login-5.jpg'),
];

/** Another picture at each visit. A tap on it puts the keyboard away. */
export const LoginImages = () => {
  const [index] = useState(() => Math.floor(Math.random() * pictures.length));
  // Tablets held upright have room to spare, and so have wide windows beside the form.
  const { width, height } = useWindowDimensions();
  const isTall = (height >= 1000 && width >= 600) || (height >= 600 && width > SizeBreakpoint.LG);
  return (
    <Pressable
      onPress={Keyboard.dismiss}
      accessible={false}
      tabIndex={-1}
      style={[styles.area, isTall && styles.tall]}
    >
      <View style={styles.frame}>
        <Image source={pictures[index]} style={styles.picture} resizeMode="cover" alt="" />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  area: { height: 200, width: '100%', maxWidth: 440, paddingHorizontal: 30, alignSelf: 'center' },
  tall: { height: 340, maxWidth: 620 },
  frame: { flex: 1, borderRadius: 20, boxShadow: '0 4px 5px rgba(68, 68, 68, 0.25)' },
  picture: { width: '100%', height: '100%', borderRadius: 20 },
});
