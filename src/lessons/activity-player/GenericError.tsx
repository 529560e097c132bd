import { useAnnounced } from '@talkvane/platform';
import { StyleSheet } from 'react-native';
import { BodyText, Heading, ThemedContainer } from '../../ui';

/** Says on a whole screen that something can't be had. */
export const GenericError = ({ title, message }: { title?: string; message: string }) => {
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.page}>
      {!!title && (
        <Heading level="outcome" style={styles.title}>
          {title}
        </Heading>
      )}
      <BodyText role="alert" centred>
        {message}
      </BodyText>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { marginBottom: 15 },
});
