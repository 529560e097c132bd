import { StyleSheet } from 'react-native';
import { Button } from 'react-native-paper';
import { Colors, ThemedText } from '../../ui';

export const CentrosModeButton = ({
  enabled,
  toggle,
}: {
  enabled: boolean;
  toggle: () => void;
}) => (
  <Button mode="outlined" uppercase={false} onPress={toggle} style={styles.button}>
    Centros Mode{' '}
    <ThemedText
      type="onPrimary"
      style={{ backgroundColor: enabled ? Colors.success : Colors.error }}
    >
      {enabled ? '\u00a0ON\u00a0' : '\u00a0OFF\u00a0'}
    </ThemedText>
  </Button>
);

const styles = StyleSheet.create({ button: { borderRadius: 0 } });
