import { VTButton } from '@talkvane/components';
import { StyleSheet } from 'react-native';
import { Colors, ThemedText } from '../../ui';

export const CentrosModeButton = ({
  enabled,
  toggle,
}: {
  enabled: boolean;
  toggle: () => void;
}) => (
  <VTButton mode="outlined" onPress={toggle} style={styles.button}>
    Centros Mode{' '}
    <ThemedText
      type="onPrimary"
      style={{ backgroundColor: enabled ? Colors.success : Colors.error }}
    >
      {enabled ? '\u00a0ON\u00a0' : '\u00a0OFF\u00a0'}
    </ThemedText>
  </VTButton>
);

const styles = StyleSheet.create({ button: { borderRadius: 0 } });
