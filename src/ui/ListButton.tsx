import { BodyText } from '@talkvane/components';
import { hoverEffects, PAGE_WIDTH, radii, shadow, space } from '@talkvane/themes';
import { Pressable, StyleSheet } from 'react-native';
import { FontAwesomePro, type GlyphName } from './look/icons';
import { Colors, useColors } from './look/palette';

type Props = {
  icon?: GlyphName;
  title: string;
  action: () => void;
  /** Renders a card instead of a row. */
  isCard?: boolean;
};

export const ListButton = ({ icon, title, action, isCard = false }: Props) => {
  const { onBackground, separatorOnBackground, surface } = useColors();
  return (
    <Pressable
      {...(isCard ? hoverEffects.card : hoverEffects.row)}
      accessibilityRole="button"
      onPress={action}
      style={({ pressed }) => [
        styles.row,
        isCard && styles.card,
        { borderColor: separatorOnBackground },
        pressed && { backgroundColor: surface },
      ]}
    >
      {icon && <FontAwesomePro name={icon} size={18} color={Colors.primary} style={styles.icon} />}
      <BodyText color={onBackground} style={styles.title}>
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
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
  },
  card: {
    width: (PAGE_WIDTH - 3 * space.m) / 2,
    borderWidth: 1,
    borderRadius: radii.card,
    backgroundColor: 'white',
    ...shadow.card,
  },
  icon: { marginRight: 5 },
  title: { flex: 1 },
  chevron: { marginLeft: 10, marginRight: 5 },
});
