import { space } from '@talkvane/themes';
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { useLocaleTranslate } from '../../session';
import { BodyText, Colors, Heading } from '../../ui';
import { useColumn } from '../width';
import type { ActivityCounters } from './useActivitiesQuery';

const counterImages: Record<keyof ActivityCounters, ImageSourcePropType> = {
  hotStreakCount: require('../../assets/images/objectives/activity_registry/hot-streak.png'),
  liveClasses: require('../../assets/images/objectives/activity_registry/live-classes.png'),
  units: require('../../assets/images/objectives/activity_registry/units.png'),
  practiceHours: require('../../assets/images/objectives/activity_registry/practice.png'),
  privateClasses: require('../../assets/images/objectives/activity_registry/private-classes.png'),
};

type ItemProps = { icon: ImageSourcePropType; amount?: number; label: string };

const ActivityItem = ({ icon, amount, label }: ItemProps) => {
  const shown = +Number(amount ?? 0).toFixed(2);
  // Widens the column with the font size, up to half of the box.
  const width = 98 * Math.min(useWindowDimensions().fontScale, 1.5);
  return (
    <View accessible accessibilityLabel={`${label}: ${shown}`} style={[styles.item, { width }]}>
      <Image source={icon} style={styles.image} />
      <BodyText size="lead" color={Colors.onBackground} bold>
        {shown}
      </BodyText>
      <BodyText color={Colors.onBackground} centered>
        {label}
      </BodyText>
    </View>
  );
};

type Props = { activities: ActivityCounters; hasLiveClassAccess: boolean };

/** The student's totals: streak, classes, units, and practice. */
export const ActivityRegistry = ({ activities, hasLiveClassAccess }: Props) => {
  const { t, tCapitalizeFirstWord } = useLocaleTranslate();
  const item = (counter: keyof ActivityCounters, label: string) => (
    <ActivityItem icon={counterImages[counter]} amount={activities[counter]} label={label} />
  );
  return (
    <View style={[styles.section, useColumn()]}>
      <Heading level="row" color={Colors.onBackgroundAlt}>
        {t('progress.myActivityRegistry')}
      </Heading>
      <View style={styles.box}>
        {item('hotStreakCount', t('progress.hotStreak'))}
        {hasLiveClassAccess && item('liveClasses', t('progress.liveClasses'))}
        {item('units', tCapitalizeFirstWord('progress.units'))}
        {item('practiceHours', t('progress.practice'))}
        {hasLiveClassAccess && item('privateClasses', t('progress.privateClasses'))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: {
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.l,
  },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: space.m,
    paddingVertical: space.m,
    borderRadius: 16,
    backgroundColor: '#f1f1f1',
  },
  item: { alignItems: 'center' },
  image: { width: 50, height: 50 },
});
