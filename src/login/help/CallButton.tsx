import { showErrorToast } from '@talkvane/components';
import { Linking, StyleSheet } from 'react-native';
import { ActionButton } from '../../ui';

type Props = { title: string; phone?: string; onCall?: () => void };

/** Opens the phone's dialer with a number of the school. Disabled while there is no number. */
export const CallButton = ({ title, phone, onCall }: Props) => (
  <ActionButton
    title={title}
    disabled={!phone}
    onPress={() => {
      onCall?.();
      // Removes space characters, because older iPhones reject them. Tablets without a dialer show an error.
      return Linking.openURL(`tel:${phone?.replace(/\s/g, '')}`).catch(showErrorToast);
    }}
    containerStyle={styles.button}
  />
);

const styles = StyleSheet.create({ button: { paddingHorizontal: 0, marginBottom: 0 } });
