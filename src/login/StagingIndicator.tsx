import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { environmentAtom } from '../config';
import { ThemedText } from '../ui';

/** Warns that the app doesn't talk to the real school. */
export const StagingIndicator = () => {
  const environment = useAtomValue(environmentAtom);
  if (environment !== 'stg') return null;
  return (
    <View style={styles.pill}>
      <ThemedText type="onPrimary" style={styles.text}>
        WARNING: {environment.toUpperCase()}
      </ThemedText>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    backgroundColor: MD2Colors.deepOrange500,
    borderRadius: 5,
    padding: 5,
    marginTop: -15,
    marginBottom: 15,
  },
  text: { fontSize: 15, fontWeight: 'bold' },
});
