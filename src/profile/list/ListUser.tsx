import { hoverEffects, radii, space } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { BodyText, FontAwesomePro, useCardLayout, useColors } from '../../ui';
import { UploadProfileImageSelector } from '../avatar/UploadProfileImageSelector';

type Props = { name: string; memberSince: string; action: () => void; personId?: number };

/**
 * The student's image and name. Pressing the image replaces it. Pressing the rest of the row opens the
 * profile form.
 */
export const ListUser = ({ name, memberSince, action, personId }: Props) => {
  const { t } = useTranslation();
  const { isCard, card } = useCardLayout();
  const { onBackground, onBackgroundAltSecondary, primaryLight } = useColors();
  return (
    <View style={[{ backgroundColor: primaryLight }, isCard && card, styles.card]}>
      {!!personId && (
        <UploadProfileImageSelector personId={personId} size={123} style={styles.image} />
      )}
      <Pressable
        {...hoverEffects.row}
        accessibilityRole="button"
        onPress={action}
        style={styles.row}
      >
        <View style={styles.texts}>
          <BodyText size="person">{name}</BodyText>
          {!!memberSince && (
            <BodyText size="small" color={onBackgroundAltSecondary}>
              {t('profile.memberSinceDate', { date: memberSince })}
            </BodyText>
          )}
        </View>
        <FontAwesomePro name="chevronRight" size={16} color={onBackground} style={styles.chevron} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginVertical: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderRadius: radii.card,
  },
  image: { width: 72, height: 72, borderRadius: 36 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 72,
    borderRadius: radii.field,
  },
  texts: { flex: 1, gap: 2 },
  // Aligns the chevron with those of the rows below.
  chevron: { marginRight: 5 },
});
