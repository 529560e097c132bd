import { hoverEffects, space } from '@talkvane/themes';
import { Pressable, StyleSheet } from 'react-native';
import { BodyText, FontAwesomePro, theme, type GlyphName } from '../../ui';

type Props = { title: string; action: () => void; icon?: GlyphName };

export const ListLink = ({ title, action, icon }: Props) => (
  <Pressable {...hoverEffects.row} accessibilityRole="link" onPress={action} style={styles.row}>
    {icon && <FontAwesomePro name={icon} size={15} color={theme.colors.primary} />}
    <BodyText color={theme.colors.primary}>{title}</BodyText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    paddingHorizontal: 10,
  },
});
