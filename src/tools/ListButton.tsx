import { mouse, pageRow } from '@talkvane/themes';
import { Pressable, StyleSheet } from 'react-native';
import { BodyText, FontAwesomePro, useColors, type GlyphName } from '../ui';

type Props = { icon?: GlyphName; title: string; action: () => void };

export const ListButton = ({ icon, title, action }: Props) => {
  const { onBackground, separatorOnBackground, surface } = useColors();
  return (
    <Pressable
      {...mouse.row}
      accessibilityRole="button"
      onPress={action}
      style={({ pressed }) => [
        styles.row,
        { borderColor: separatorOnBackground },
        pressed && { backgroundColor: surface },
      ]}
    >
      {icon && <FontAwesomePro name={icon} size={16} color={onBackground} style={styles.icon} />}
      <BodyText style={styles.title}>{title}</BodyText>
      <FontAwesomePro name="chevronRight" size={16} color={onBackground} style={styles.chevron} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    ...pageRow,
    borderBottomWidth: 1,
  },
  icon: { marginRight: 5 },
  title: { flex: 1 },
  chevron: { marginLeft: 10, marginRight: 5 },
});
