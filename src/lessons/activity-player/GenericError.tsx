import { EmptyState, SadCloud } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { StyleSheet, View } from 'react-native';
import { ThemedContainer } from '../../ui';

/** Says on a whole screen that something can't be had. */
export const GenericError = ({ title, message }: { title: string; message: string }) => {
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.page}>
      <View role="alert">
        <EmptyState picture={<SadCloud />} title={title} text={message} />
      </View>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
