import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GamificationPoints } from '../../gamification';
import { HomeRoute, type HomeParams } from '../../home/routes';
import type { NavigationWithin } from '../../navigation/routes';
import { useKravelConfigContext } from '../../session';
import { Colors, Heading, useColors, fullBleed } from '../../ui';
import { MAX_INDUSTRIES_SELECTED } from './industry-tags';
import { IndustryAddTopic } from './IndustryAddTopic';
import { IndustryContentCarousel } from './IndustryContentCarousel';
import { IndustryContentEmptyCarousel } from './IndustryContentEmptyCarousel';
import { useIndustryContentContext } from './IndustryContentProvider';
import { IndustryContentSelector } from './IndustryContentSelector';

/** Practice for the student's industries, and the controls that add and remove industries. */
export const IndustryContentSection = () => {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationWithin<HomeParams>>();
  const { primaryLight, emptyCarouselBorder } = useColors();
  const { industries, removeIndustry } = useIndustryContentContext();
  const { industrySpecificContentEnabled } = useKravelConfigContext();
  if (!industrySpecificContentEnabled) return null;

  const count = industries.length;
  const navigateToIndustrySelector = () => navigation.navigate(HomeRoute.INDUSTRY_SELECTOR);
  return (
    <View style={[styles.block, fullBleed(primaryLight)]}>
      <Heading level="title" color={Colors.primary} aria-level={2} style={styles.title}>
        {t('industrycontent.title')}
      </Heading>
      {count > 0 && (
        <IndustryContentSelector
          industries={industries}
          onAddIndustryPress={navigateToIndustrySelector}
          onRemoveIndustryPress={removeIndustry}
        />
      )}
      <GamificationPoints
        type="COMPLETE_PRACTICE_INDUSTRY"
        colorType="onBackground"
        containerStyle={styles.points}
      />
      {!count && <IndustryContentEmptyCarousel onAddIndustryPress={navigateToIndustrySelector} />}
      {industries.map(({ id, name }, index) => (
        <IndustryContentCarousel key={id} industry={name} isOverDarkColor={index === 0} />
      ))}
      {count > 0 && count < MAX_INDUSTRIES_SELECTED && (
        <View style={[styles.another, { borderColor: emptyCarouselBorder }]}>
          <IndustryAddTopic
            title={t('industrycontent.addAnotherTopic')}
            onPress={navigateToIndustrySelector}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { marginTop: 20, paddingVertical: 20 },
  title: { marginHorizontal: 15, marginBottom: 12 },
  points: { marginHorizontal: 15 },
  another: {
    marginTop: 10,
    marginHorizontal: 15,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 10,
  },
});
