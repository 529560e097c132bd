import { space, pageRow } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { Switch } from 'react-native-paper';
import { RowIcon } from '../../tools/ListButton';
import { BodyText, theme, useColors, type GlyphName } from '../../ui';

type Props = { title: string; value: boolean; action: () => void; icon?: GlyphName };

export const ListSwitch = ({ title, value, action, icon }: Props) => (
  <View style={[styles.row, { borderColor: useColors().separatorOnBackground }]}>
    {icon && <RowIcon name={icon} />}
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
    ...pageRow,
    borderBottomWidth: 1,
  },
  title: { flex: 1, marginRight: space.s },
});
