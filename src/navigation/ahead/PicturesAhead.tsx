import { memo } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** Has pictures come before the screen that shows them opens. */
export const PicturesAhead = memo(function PicturesAhead({
  sources,
}: {
  sources: ImageSourcePropType[];
}) {
  return (
    <View aria-hidden style={styles.unseen}>
      {sources.map((source, index) => (
        <Image key={index} source={source} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
});
