import { BodyText, Heading, VTButton, VTText } from '@talkvane/components';
import { rgba, secondaryFontFamily, useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View, type ViewProps, type TextStyle } from 'react-native';
import { useLCOnboardingContext } from '../flow/context';
import { WrapperWithStepper } from '../flow/WrapperWithStepper';

const labelPositions: Record<'large' | 'small', TextStyle[]> = {
  large: [
    { bottom: 120, left: 12 },
    { top: 136, right: 164 },
    { bottom: 122, right: 20 },
  ],
  small: [
    { bottom: 34, left: '26%' },
    { top: 4, right: '27%' },
    { bottom: 34, right: '26%' },
  ],
};

const ClassroomInteractionInfo = ({ onFinish }: { onFinish: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isLargeScreen } = useDimension();
  const labels = [
    t('vtapp.lconboarding.step3.setup1'),
    t('vtapp.lconboarding.step3.setup2'),
    t('vtapp.lconboarding.step3.setup3'),
  ];
  return (
    <View style={[styles.step, isLargeScreen && styles.lower]}>
      <View style={[styles.frame, isLargeScreen ? styles.large : styles.small]}>
        <Image
          aria-hidden
          source={
            isLargeScreen
              ? require('../assets/zoom-class/zoom-class-desktop.png')
              : require('../assets/zoom-class/zoom-class-mobile.png')
          }
          style={styles.image}
        />
        {labels.map((label, index) => (
          <VTText
            key={index}
            fontFamily={secondaryFontFamily}
            fontSize={16}
            lineHeight={22}
            color={color.black}
            style={[
              styles.label,
              labelPositions[isLargeScreen ? 'large' : 'small'][index],
              isLargeScreen && [styles.note, { backgroundColor: rgba(color.white, 0.9) }],
            ]}
          >
            {label}
          </VTText>
        ))}
      </View>
      <View style={styles.column}>
        <Heading level={isLargeScreen ? 'title' : 'subtitle'} centered style={styles.text}>
          {t('vtapp.lconboarding.step3.title')}
        </Heading>
        <BodyText centered style={[styles.text, styles.next]}>
          {t('vtapp.lconboarding.step3.description')}
        </BodyText>
        <VTButton type="accent" size="huge" onPress={onFinish} style={styles.next}>
          {t('vtapp.lconboarding.step3.cta')}
        </VTButton>
      </View>
    </View>
  );
};

export const ClassroomInteractionInfoStep = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { steps, currentStep, classroomInteractionInfoStepComplete } = useLCOnboardingContext();
  return (
    <WrapperWithStepper
      steps={steps}
      currentStep={currentStep}
      onLayout={onLayout}
      containerStyle={styles.centered}
    >
      <ClassroomInteractionInfo onFinish={classroomInteractionInfoStepComplete} />
    </WrapperWithStepper>
  );
};

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  // Full width, because the large image is wider than the text column.
  step: { width: '100%', alignItems: 'center' },
  column: { maxWidth: 654, alignItems: 'center' },
  lower: { paddingTop: 28 },
  frame: { maxWidth: '100%', marginBottom: 16 },
  large: { width: 692, height: 365 },
  small: { width: 384, height: 336 },
  image: { width: '100%', height: '100%', resizeMode: 'contain' },
  label: { position: 'absolute' },
  note: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 13 },
  text: { maxWidth: 500 },
  next: { marginTop: 24 },
});
