import { Heading } from '@talkvane/components';
import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ModalCloseButton, useColors } from '../../ui';

type Props = { title: string; onClose: () => void; children?: ReactNode };

/** The header of the staff's screens, which hide the stack's own header. */
export const HelperBar = ({ title, onClose, children }: Props) => {
  const { background, lightBackground } = useColors();
  return (
    <SafeAreaView
      edges={['top']}
      style={[styles.bar, { backgroundColor: background, borderColor: lightBackground }]}
    >
      <ModalCloseButton onPress={onClose} />
      <Heading level="section" numberOfLines={1} style={styles.title}>
        {title}
      </Heading>
      <View style={styles.buttons}>{children}</View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 50, borderBottomWidth: 1 },
  title: { flex: 1, marginHorizontal: space.xs },
  buttons: { flexDirection: 'row' },
});
