import { SparePicture } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** What came out of the toolbox: the lower the window, the smaller. */
export const ToolPicture = ({ source }: { source: ImageSourcePropType }) => (
  <View style={styles.frame}>
    <SparePicture source={source} />
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, maxHeight: 300, padding: space.s, pointerEvents: 'none' },
});
