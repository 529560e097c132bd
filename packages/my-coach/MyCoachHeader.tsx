import { studentProfileAtom } from '@talkvane/atoms';
import { Heading } from '@talkvane/components';
import { centeredText, radii, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { CompanyImage } from './CompanyImage';

export const MyCoachHeader = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const { companyUuid, companyName } = useAtomValue(studentProfileAtom) ?? {};
  const card = [styles.card, { backgroundColor: color.primary }];
  const title = (
    <Heading level="title" color={color.white} style={isMobile && styles.centered}>
      {t('vtapp.myCoach.header', { companyName })}
    </Heading>
  );
  if (isMobile) {
    return (
      <View>
        <CompanyImage companyUUID={companyUuid} style={styles.above} />
        <View style={[card, styles.under]}>
          {title}
          <Image aria-hidden source={require('./assets/banner.png')} style={styles.team} />
        </View>
      </View>
    );
  }
  return (
    <View style={[card, styles.wide]}>
      <CompanyImage companyUUID={companyUuid} size={116} />
      {title}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, padding: space.l },
  above: { alignSelf: 'center', marginBottom: -40 },
  under: { paddingTop: 55, paddingBottom: 0, alignItems: 'center', overflow: 'hidden' },
  // Cancels the card's padding, so that the image touches both edges.
  team: {
    alignSelf: 'stretch',
    width: 'auto',
    height: 'auto',
    aspectRatio: 720 / 240,
    marginHorizontal: -space.l,
    marginTop: space.m,
  },
  centered: centeredText,
  wide: { alignItems: 'flex-start', gap: space.l, padding: space.xl },
});
