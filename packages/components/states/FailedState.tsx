import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnnounced } from '@talkvane/platform';
import { space } from '@talkvane/themes';
import { BodyText } from '../base/BodyText';
import { PillButton } from '../base/PillButton';
import { NoConnectionIcon } from '../icons/pictures';

export type FailedStateProps = {
  /** What happened, in the student's words. */
  text?: string;
  onRetry: () => void | Promise<unknown>;
};

export const FailedState = ({ text, onRetry }: FailedStateProps) => {
  const { t } = useTranslation();
  const message = text || t('vtapp.kit.failed');
  useAnnounced(message);
  return (
    <View accessibilityRole="alert" style={styles.column}>
      <NoConnectionIcon />
      <BodyText style={styles.text}>{message}</BodyText>
      <PillButton kind="outlined" title={t('vtapp.shell.tryAgain')} onPress={onRetry} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.xl,
    paddingHorizontal: space.m,
  },
  text: { textAlign: 'center' },
});
