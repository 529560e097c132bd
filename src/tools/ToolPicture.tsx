import { space } from '@talkvane/themes';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** What came out of the toolbox, for as long as there is nothing else to show. */
export const ToolPicture = ({ source }: { source: ImageSourcePropType }) => (
  <View aria-hidden style={styles.frame}>
    <Image source={source} resizeMode="contain" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  // The lower the window, the smaller the picture.
  frame: { flex: 1, maxHeight: 300, padding: space.s, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
