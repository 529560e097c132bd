import { StyleSheet, View } from 'react-native';
import { Loading } from '@talkvane/components';
import { Colors } from './colors';

/** Shown before there are contexts to ask for colours. */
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
