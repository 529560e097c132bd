import { useAnnounced } from '@talkvane/platform';
import { StyleSheet } from 'react-native';
import { ThemedContainer, ThemedText, Typography } from '../../ui';

/** Says on a whole screen that something can't be had. */
export const GenericError = ({ title, message }: { title?: string; message: string }) => {
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.page}>
      {!!title && (
        <ThemedText style={styles.title} accessibilityRole="header">
          {title}
        </ThemedText>
      )}
      <ThemedText role="alert" style={[Typography.paragraph, styles.message]}>
        {message}
      </ThemedText>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 30, lineHeight: 38, fontWeight: 'bold', marginBottom: 15 },
  message: { textAlign: 'center' },
});
