import { showFailure } from '@talkvane/components';
import { Linking, StyleSheet } from 'react-native';
import { ActionButton } from '../../ui';

type Props = { title: string; phone?: string; onCall?: () => void };

/** Hands a number of the school to the phone's dialler; asleep while there is none. */
export const CallButton = ({ title, phone, onCall }: Props) => (
  <ActionButton
    title={title}
    disabled={!phone}
    onPress={() => {
      onCall?.();
      // Older iPhones take no blanks, and a tablet may have no dialler.
      return Linking.openURL(`tel:${phone?.replace(/\s/g, '')}`).catch(showFailure);
    }}
    containerStyle={styles.button}
  />
);

const styles = StyleSheet.create({ button: { paddingHorizontal: 0, marginBottom: 0 } });
