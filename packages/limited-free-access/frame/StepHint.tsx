import { StyleSheet, View } from 'react-native';
import { Icon, VTText } from '@talkvane/components';
import { space, useStyledTheme } from '@talkvane/themes';

type Props = { text: string; icon?: string };

export const StepHint = ({ text, icon = 'address-card' }: Props) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.row}>
      <VTText fontSize={16} style={styles.text}>
        {text}
      </VTText>
      <Icon name={icon} size={32} color={color.primary} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  text: { flex: 1 },
});
