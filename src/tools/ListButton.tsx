import { corner, mouse, pageRow, shadow, space } from '@talkvane/themes';
import { Pressable, StyleSheet } from 'react-native';
import { BodyText, Colors, FontAwesomePro, useColors, type GlyphName } from '../ui';

type Props = {
  icon?: GlyphName;
  title: string;
  action: () => void;
  /** Stands beside others instead of below them. */
  isCard?: boolean;
};

/** As wide for every glyph, so that the titles stand below each other. */
export const RowIcon = ({ name }: { name: GlyphName }) => (
  <FontAwesomePro name={name} size={18} color={Colors.primary} style={styles.icon} />
);

export const ListButton = ({ icon, title, action, isCard = false }: Props) => {
  const { onBackground, separatorOnBackground, surface } = useColors();
  return (
    <Pressable
      {...(isCard ? mouse.card : mouse.row)}
      accessibilityRole="button"
      onPress={action}
      style={({ pressed }) => [
        styles.row,
        isCard ? styles.card : styles.line,
        { borderColor: separatorOnBackground },
        pressed && { backgroundColor: surface },
      ]}
    >
      {icon && <RowIcon name={icon} />}
      <BodyText bold={isCard} style={styles.title}>
        {title}
      </BodyText>
      <FontAwesomePro name="chevronRight" size={16} color={onBackground} style={styles.chevron} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  line: { paddingVertical: 12, ...pageRow, borderBottomWidth: 1 },
  card: {
    padding: space.l,
    borderWidth: 1,
    borderRadius: corner.card,
    backgroundColor: 'white',
    ...shadow.card,
  },
  icon: { width: 30, marginRight: 5 },
  title: { flex: 1 },
  chevron: { marginLeft: 10, marginRight: 5 },
});
