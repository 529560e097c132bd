import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { StudyPlanType } from '@talkvane/shared-types';
import { useDimension } from '@talkvane/themes';
import type { StudyPlanOption } from '../options';
import { useStudyPlanGuides } from '../useStudyPlanGuides';
import { StudyPlanCard } from './StudyPlanCard';

type Props = {
  options: StudyPlanOption[];
  selectedStudyPlan?: StudyPlanType;
  setSelectedStudyPlan: (plan: StudyPlanType) => void;
};

export const StudyPlanCardList = ({ options, selectedStudyPlan, setSelectedStudyPlan }: Props) => {
  const { t } = useTranslation();
  const { isMediumSize } = useDimension();
  const { downloadGuide, canDownloadGuide } = useStudyPlanGuides();
  return (
    <View role="radiogroup" style={[styles.list, !isMediumSize && styles.wide]}>
      {options.map((option, index) => (
        <StudyPlanCard
          key={option.value}
          {...option}
          title={t(option.title)}
          selected={option.value === selectedStudyPlan}
          onSelect={setSelectedStudyPlan}
          onDownloadGuide={canDownloadGuide ? () => downloadGuide(option.value) : undefined}
          style={isMediumSize ? styles.compact : index > 0 && styles.next}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', width: '100%' },
  // Leaves room for the icons, which stick out above the cards.
  wide: { marginTop: 24 },
  compact: { marginVertical: 24 },
  next: { marginLeft: 32 },
});
