import { BodyText, Heading, VTButton } from '@talkvane/components';
import { radii, space, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { CompanyImage } from './CompanyImage';

type Props = { onPress: () => void; companyName?: string; companyUUID?: string };

/** Banner for students whose company pays for coaches. Its button opens the coaches' page. */
export const B2BGroupClassesBanner = ({ onPress, companyName, companyUUID }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <View style={[styles.card, { backgroundColor: color.lightPrimary }]}>
      <View style={styles.texts}>
        <Heading level="section">
          {t('vtapp.b2bGroupClasses.banner.title', { teamName: companyName })}
        </Heading>
        <BodyText>{t('vtapp.b2bGroupClasses.banner.description')}</BodyText>
        <View style={styles.row}>
          <VTButton
            mode="outlined"
            type="accent"
            size="large"
            onPress={onPress}
            style={[styles.button, { backgroundColor: color.white }]}
          >
            {t('vtapp.b2bGroupClasses.banner.cta')}
          </VTButton>
          <CompanyImage companyUUID={companyUUID} />
        </View>
      </View>
      <Image aria-hidden source={require('./assets/banner.png')} style={styles.image} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, overflow: 'hidden' },
  texts: { padding: space.l, paddingBottom: 0, gap: space.s, zIndex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
  },
  button: { flexShrink: 1 },
  image: { width: '100%', height: 'auto', aspectRatio: 720 / 240, marginTop: -space.xl },
});
