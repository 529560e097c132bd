import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isWebPlatform, useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

type Direction = { horizontal: boolean };
type StepperLayout = Direction & { size: number; currentStep: number };

const StepperProgressBar = ({
  size,
  currentStep,
  horizontal,
  stepsCount,
}: StepperLayout & { stepsCount: number }) => {
  const { color } = useStyledTheme();
  const base = horizontal ? size * (stepsCount - 1) : size * stepsCount;
  const progress = size * (Math.min(currentStep, stepsCount) - 1);
  const bar = (length: number, start: number) =>
    horizontal ? { height: 4, width: length, left: 8 } : { width: 4, height: length, top: start };
  return (
    <>
      <View style={[styles.absolute, bar(base, 0), { backgroundColor: color.light1 }]} />
      {!!currentStep && (
        <View
          style={[styles.absolute, bar(progress, size - 8), { backgroundColor: color.accent }]}
        />
      )}
    </>
  );
};

type StepProps = Direction & { step: number; isActive: boolean; isCompleted: boolean };

const StepCircle = ({ step, isActive, isCompleted, horizontal }: StepProps) => {
  const { color } = useStyledTheme();
  const outer = horizontal ? 24 : 32;
  const diameter = isCompleted ? outer * 0.75 : outer;
  return (
    <View
      aria-hidden
      style={[
        styles.centered,
        {
          width: outer,
          height: outer,
          backgroundColor: horizontal ? color.background : color.transparent,
        },
      ]}
    >
      <View
        style={[
          styles.centered,
          styles.circle,
          {
            width: diameter,
            height: diameter,
            borderColor: isActive || isCompleted ? color.accent : color.border,
            backgroundColor: isCompleted ? color.accent : color.background,
          },
        ]}
      >
        {isCompleted ? (
          <Icon name="check" size={horizontal ? 10 : 12} color={color.background} />
        ) : (
          <InterText
            fontType="bold"
            fontSize={horizontal ? 16 : 20}
            lineHeight={horizontal ? 18 : 24}
            color={isActive ? color.accentDark : color.dark3}
          >
            {step}
          </InterText>
        )}
      </View>
    </View>
  );
};

const StepLabel = ({
  label,
  isActive,
  isCompleted,
}: Pick<StepProps, 'isActive' | 'isCompleted'> & { label: string }) => {
  const { color } = useStyledTheme();
  const current = isActive ? color.dark1 : color.dark3;
  return (
    <View style={styles.label}>
      <InterText
        fontType={isActive || isCompleted ? 'bold' : 'regular'}
        fontSize={isActive ? 20 : 18}
        color={isCompleted ? color.accentDark : current}
      >
        {label}
      </InterText>
    </View>
  );
};

const StepperSteps = ({
  steps,
  size,
  currentStep,
  horizontal,
}: StepperLayout & { steps: string[] }) =>
  steps.map((label, index) => {
    const step = index + 1;
    const state = { isActive: currentStep === step, isCompleted: currentStep > step };
    return (
      <View
        key={step}
        style={[
          styles.absolute,
          styles.step,
          horizontal ? { left: size * index } : { top: size * (index + 0.5) },
        ]}
      >
        <StepCircle step={step} horizontal={horizontal} {...state} />
        {!horizontal && <StepLabel label={label} {...state} />}
      </View>
    );
  });

type StepperProps = {
  steps?: string[];
  /** The number of the current step, counted from 1. */
  currentStep?: number;
  horizontal?: boolean;
  /** The distance from one step to the next. */
  size?: number;
};

/** The steps of a flow, with check marks for the completed ones. */
export const Stepper = ({
  steps = [],
  currentStep = 0,
  horizontal = false,
  size = 64,
}: StepperProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  if (!steps.length) return null;
  const layout = { size, currentStep, horizontal };
  return (
    <View style={styles.stepper}>
      {horizontal && (
        <InterText
          fontType="bold"
          fontSize={18}
          lineHeight={24}
          color={color.dark1}
          style={styles.title}
        >
          {steps[currentStep - 1]}
        </InterText>
      )}
      <View
        style={[
          styles.centered,
          horizontal ? { width: size * (steps.length - 1) + 24, height: size / 2 } : styles.column,
        ]}
      >
        <View
          accessible
          role="img"
          // When all steps are completed, `currentStep` is higher than the number of steps.
          aria-label={t('vtapp.lfa.step', {
            step: Math.min(currentStep, steps.length),
            maxSteps: steps.length,
          })}
          style={styles.bars}
        >
          <StepperProgressBar {...layout} stepsCount={steps.length} />
        </View>
        <StepperSteps {...layout} steps={steps} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginRight: 16 },
  column: { width: 4 },
  bars: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  absolute: { position: 'absolute' },
  step: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 40, borderWidth: 1 },
  label: {
    position: 'absolute',
    left: 44,
    // Keeps browsers from wrapping the text to the width of the circle.
    width: (isWebPlatform ? 'max-content' : 'auto') as 'auto',
  },
});
