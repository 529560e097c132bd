import { useAnnounced } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BodyText, Heading, PillButton, ThemedContainer } from '../../ui';

/** A full-screen error message with a retry button. */
export const GenericError = ({
  title,
  message,
  onRetry,
}: {
  title?: string;
  message: string;
  onRetry: () => unknown;
}) => {
  const { t } = useTranslation();
  useAnnounced(message);
  return (
    <ThemedContainer style={styles.page}>
      {!!title && (
        <Heading level="outcome" style={styles.title}>
          {title}
        </Heading>
      )}
      <BodyText role="alert" centered>
        {message}
      </BodyText>
      <PillButton
        kind="outlined"
        title={t('vtapp.shell.tryAgain')}
        onPress={onRetry}
        style={styles.retry}
      />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { marginBottom: 15 },
  retry: { marginTop: 20 },
});
