import { space } from '@talkvane/themes';
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** Lower than this it would be a speck. */
const LOWEST = 120;

/** What came out of the toolbox, where the page has room for it. */
export const ToolPicture = ({ source }: { source: ImageSourcePropType }) => {
  const [hasRoom, setHasRoom] = useState(true);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= LOWEST)}
      style={styles.frame}
    >
      {hasRoom && <Image source={source} resizeMode="contain" style={styles.picture} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // The lower the window, the smaller the picture.
  frame: { flex: 1, maxHeight: 300, padding: space.s, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
