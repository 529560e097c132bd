import { useAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { InterText, VTButton } from '@talkvane/components';
import { usePersonProfile } from '@talkvane/hooks';
import { space, useDimension } from '@talkvane/themes';
import { StudyPlanCardList } from './card/StudyPlanCardList';
import { selectedStudyPlanAtom, STUDY_PLAN_OPTIONS } from './options';
import { useStudyPlanContext } from './StudyPlanProvider';

export const StudyPlanSelectionPage = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { t } = useTranslation();
  const [selectedStudyPlan, setSelectedStudyPlan] = useAtom(selectedStudyPlanAtom);
  const { personId, selectionStepComplete } = useStudyPlanContext();
  const { isMediumSize } = useDimension();
  const { personProfile } = usePersonProfile({ personId });
  return (
    <View style={[styles.page, isMediumSize && styles.compact]} onLayout={onLayout}>
      <InterText role="heading" aria-level={1} fontSize={16}>
        {t('studyplan.selection.description', { student_email: personProfile?.email ?? '' })}
      </InterText>
      <StudyPlanCardList
        options={STUDY_PLAN_OPTIONS}
        selectedStudyPlan={selectedStudyPlan}
        setSelectedStudyPlan={setSelectedStudyPlan}
      />
      <VTButton
        type="accent"
        size="large"
        disabled={!selectedStudyPlan}
        onPress={selectionStepComplete}
      >
        {t('studyplan.selection.cta')}
      </VTButton>
      <InterText fontSize={12} textAlign="center">
        {t('studyplan.selection.disclaimer')}
      </InterText>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 772,
    alignSelf: 'center',
    alignItems: 'center',
    padding: space.m,
    gap: space.l,
  },
  // As wide as the cards, so that the texts align with them.
  compact: { maxWidth: 343 + 2 * 24, paddingHorizontal: 24 },
});
