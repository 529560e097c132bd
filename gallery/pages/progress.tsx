import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar, Stepper, TextWithLoading, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Progress, steps and swapped texts';

const steps = ['Video', 'Microphone', 'Your first class'];
const texts: Record<string, string | undefined> = {
  English: undefined,
  Spanish: 'Muy bien. ¿Qué hiciste ayer después de la clase? Cuéntame un poco más.',
  Turkish: 'Çok iyi. Dün dersten sonra ne yaptın? Biraz daha anlat.',
};

export const Page = () => {
  const { color } = useStyledTheme();
  const [percentage, setPercentage] = useState(0.5);
  const [step, setStep] = useState(2);
  const [language, setLanguage] = useState('English');
  return (
    <>
      <Sample name="Progress bar" style={styles.column}>
        <View style={styles.bar}>
          <ProgressBar percentage={percentage} />
        </View>
        <View style={styles.bar}>
          <ProgressBar percentage={percentage} showPointer />
        </View>
        <View style={[styles.bar, { backgroundColor: color.primary }]}>
          <ProgressBar
            percentage={percentage}
            showPopup={false}
            delay={100}
            barWrapperStyle={[styles.thick, { backgroundColor: color.blueDark }]}
            barStyle={[styles.thick, { backgroundColor: color.white }]}
          />
        </View>
      </Sample>
      <Sample name="Move it">
        {[0, 0.02, 0.5, 1, 1.234].map((value) => (
          <VTButton key={value} mode="outlined" onPress={() => setPercentage(value)}>
            {value}
          </VTButton>
        ))}
      </Sample>
      <Sample name="Steps" style={styles.column}>
        <Stepper steps={steps} currentStep={step} horizontal />
        <View style={styles.vertical}>
          <Stepper steps={steps} currentStep={step} />
        </View>
        <VTButton style={styles.next} onPress={() => setStep((step + 1) % 5)}>
          Next step
        </VTButton>
      </Sample>
      <Sample name="Text with loading" style={styles.column}>
        <View style={styles.message}>
          <TextWithLoading
            fontSize={16}
            lineHeight={24}
            originalText="Very good. What did you do yesterday after class? Tell me a little more."
            newText={texts[language]}
          />
        </View>
      </Sample>
      <Sample name="Swap it">
        {Object.keys(texts).map((name) => (
          <VTButton key={name} mode="outlined" onPress={() => setLanguage(name)}>
            {name}
          </VTButton>
        ))}
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  bar: { height: 40, marginTop: 30, maxWidth: 400 },
  thick: { height: 8, borderRadius: 4 },
  vertical: { height: 210, paddingLeft: 16 },
  next: { alignSelf: 'flex-start' },
  message: { maxWidth: 260, minHeight: 80 },
});
