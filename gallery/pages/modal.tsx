import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VTButton, VTModal, VTText, type VTModalProps } from '@talkvane/components';

export const group = 'Kit';
export const title = 'Modal';

const kinds: Record<string, VTModalProps> = {
  'Full screen on a phone': {},
  'In a window': { fullscreenMobile: false },
  'Closes by itself': {
    fullscreenMobile: false,
    autoDismiss: true,
    successMessage: { message: 'Your class is booked' },
    successMessageSecondary: { message: 'See you on Monday!' },
  },
};

export const Page = () => {
  const [kind, setKind] = useState<string>();
  const close = useCallback(() => setKind(undefined), []);
  const modal = kind ? kinds[kind] : undefined;
  return (
    <View style={styles.page}>
      {Object.keys(kinds).map((name) => (
        <VTButton key={name} onPress={() => setKind(name)}>
          {name}
        </VTButton>
      ))}
      <VTModal visible={!!modal} onClose={close} {...modal}>
        {!modal?.successMessage && (
          <VTText fontSize={16} style={styles.text}>
            Your teacher wrote about your last class.
          </VTText>
        )}
      </VTModal>
    </View>
  );
};

const styles = StyleSheet.create({ page: { gap: 16, maxWidth: 320 }, text: { padding: 40 } });
