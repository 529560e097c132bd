import { SparePicture } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** What came out of the toolbox, at the end of the page: the lower the window, the smaller. */
export const ToolPicture = ({ source }: { source: ImageSourcePropType }) => (
  <View style={styles.room}>
    <View style={styles.frame}>
      <SparePicture source={source} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'none' },
  frame: { flex: 1, maxHeight: 300, padding: space.s },
});
