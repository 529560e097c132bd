import { Heading } from '@talkvane/components';
import type { BilingualFallbackType, TeacherType } from '@talkvane/shared-types';
import { space, useDimension } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useLCOnboardingContext } from '../flow/context';
import { WrapperWithStepper } from '../flow/WrapperWithStepper';
import { TeacherTypeSelector } from '../teacher-type/TeacherTypeSelector';
import { useSelectTeacherType } from './useSelectTeacherType';

type ContentProps = { onSavePress: (teacherType: TeacherType) => void };

const ChooseTeacherStepContent = ({ onSavePress }: ContentProps) => {
  const { t } = useTranslation();
  const { isLargeScreen } = useDimension();
  const { selectTeacherType, isLoading } = useSelectTeacherType();

  const save = (selectedTeacherType: TeacherType, fallback?: BilingualFallbackType) =>
    selectTeacherType({ selectedTeacherType, selectedBilingualFallbackType: fallback }).then(
      () => onSavePress(selectedTeacherType),
      // Ignores errors here, because the mutation cache shows them.
      () => {},
    );
  return (
    <View style={isLargeScreen && styles.large}>
      {isLargeScreen && (
        <Heading level="title" style={styles.heading}>
          {t('vtapp.lconboarding.step1.title')}
        </Heading>
      )}
      <TeacherTypeSelector lcOnboarding loading={isLoading} onSave={save} />
    </View>
  );
};

export const ChooseTeacherStep = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { steps, currentStep, chooseTeacherStepComplete } = useLCOnboardingContext();
  return (
    <WrapperWithStepper steps={steps} currentStep={currentStep} onLayout={onLayout}>
      <ChooseTeacherStepContent onSavePress={chooseTeacherStepComplete} />
    </WrapperWithStepper>
  );
};

export default ChooseTeacherStep;

const styles = StyleSheet.create({
  large: { paddingTop: space.xl, paddingHorizontal: space.m },
  heading: { marginBottom: space.m },
});
