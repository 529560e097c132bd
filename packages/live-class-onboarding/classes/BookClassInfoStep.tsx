import { StyleSheet, type ViewProps } from 'react-native';
import { useLCOnboardingContext } from '../flow/context';
import { WrapperWithStepper } from '../flow/WrapperWithStepper';
import { BookClassInfoCarousel } from './BookClassInfoCarousel';

export const BookClassInfoStep = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { steps, currentStep, bookClassInfoStepComplete } = useLCOnboardingContext();
  return (
    <WrapperWithStepper
      steps={steps}
      currentStep={currentStep}
      onLayout={onLayout}
      containerStyle={styles.centered}
    >
      <BookClassInfoCarousel onOkPress={bookClassInfoStepComplete} />
    </WrapperWithStepper>
  );
};

const styles = StyleSheet.create({ centered: { alignItems: 'center' } });
