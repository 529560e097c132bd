import { space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { Switch } from 'react-native-paper';
import { BodyText, theme, useColors } from '../../ui';

type Props = { title: string; value: boolean; action: () => void };

export const ListSwitch = ({ title, value, action }: Props) => (
  <View style={[styles.row, { borderColor: useColors().separatorOnBackground }]}>
    <BodyText style={styles.title}>{title}</BodyText>
    <Switch
      accessibilityLabel={title}
      color={theme.colors.primary}
      value={value}
      onValueChange={action}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 9,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
  },
  title: { flex: 1, marginRight: space.s },
});
