import { FillerImage } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** A tool's image at the bottom of its page. It shrinks in low windows. */
export const ToolImage = ({ source }: { source: ImageSourcePropType }) => (
  <View style={styles.room}>
    <View style={styles.frame}>
      <FillerImage source={source} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'none' },
  frame: { flex: 1, maxHeight: 300, padding: space.s },
});
