import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { primaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../base/VTText';

type StepsCirclesProps = {
  steps: number;
  /** The number of the current step, counted from 1. */
  currentStep: number;
  showText?: boolean;
  currentStepStyle?: StyleProp<ViewStyle>;
  stepStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Shows the progress through a number of steps as dots. */
export const StepsCircles = memo(function StepsCircles({
  steps,
  currentStep,
  showText = true,
  currentStepStyle,
  stepStyle,
  containerStyle,
  textStyle,
}: StepsCirclesProps) {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const progress = t('vtapp.lfa.step', { step: currentStep, maxSteps: steps });
  return (
    <View style={[styles.row, containerStyle]}>
      {showText && (
        <VTText fontSize={12} fontFamily={primaryFontFamily} color={color.white} style={textStyle}>
          {progress}
        </VTText>
      )}
      <View
        accessible={!showText}
        style={styles.row}
        role="img"
        aria-label={progress}
        aria-hidden={showText}
      >
        {Array.from({ length: steps }, (_, index) => {
          const isActive = currentStep > index;
          return (
            <View
              key={index}
              testID={isActive ? 'step-active-circle' : 'step-circle'}
              style={[
                styles.dot,
                { backgroundColor: isActive ? color.white : color.primaryLight },
                !showText && index === 0 && styles.first,
                isActive ? currentStepStyle : stepStyle,
              ]}
            />
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, marginLeft: 8 },
  first: { marginLeft: 0 },
});
