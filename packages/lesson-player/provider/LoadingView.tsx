import { StyleSheet, View } from 'react-native';
import { Loading } from '@talkvane/components';
import { Colors } from './colors';

/** Uses the default colors, because the player's contexts aren't mounted yet. */
export const LoadingView = () => (
  <View style={styles.view}>
    <Loading size="large" color={Colors.primary} />
  </View>
);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.background,
  },
});
