import type { ViewProps } from 'react-native';
import { useLCOnboardingContext } from '../flow/context';
import { WrapperWithStepper } from '../flow/WrapperWithStepper';
import { BookClassInfoCarousel } from './BookClassInfoCarousel';

export const BookClassInfoStep = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { bookClassInfoStepComplete } = useLCOnboardingContext();
  return (
    <WrapperWithStepper onLayout={onLayout}>
      <BookClassInfoCarousel onOkPress={bookClassInfoStepComplete} />
    </WrapperWithStepper>
  );
};
