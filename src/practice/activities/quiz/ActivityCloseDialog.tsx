import { space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { Dialog, PillButton } from '../../../ui';

type Props = { isVisible: boolean; onDismiss: () => void; onContinue: () => void };

/** Asks for confirmation, because closing the activity loses its progress. */
export const ActivityCloseDialog = ({ isVisible, onDismiss, onContinue }: Props) => (
  <Dialog
    isOpen={isVisible}
    onClose={onDismiss}
    text="Are you sure you want to close the activity? All the progress on this activity will be lost."
  >
    <View style={styles.buttons}>
      <PillButton kind="outlined" title="Cancel" onPress={onDismiss} />
      <PillButton kind="text" title="Close" onPress={onContinue} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: space.s,
    marginTop: space.m,
  },
});
