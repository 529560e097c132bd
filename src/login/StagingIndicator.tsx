import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { environmentAtom } from '../config';
import { BodyText, Colors } from '../ui';

export const StagingIndicator = () => {
  const environment = useAtomValue(environmentAtom);
  if (environment !== 'stg') return null;
  return (
    <View style={styles.pill}>
      <BodyText size="aside" color={Colors.onPrimary} bold>
        WARNING: {environment.toUpperCase()}
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    backgroundColor: '#FF5722',
    borderRadius: 5,
    padding: 5,
    marginTop: -15,
    marginBottom: 15,
  },
});
