import { LinearGradient } from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { VTText } from '@talkvane/components';
import { useStyledTheme, useAnimatedTo } from '@talkvane/themes';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { FlyingPlane, GrowingPlant, TalkingBubbles } from './animations';
import { useCheckPCAvailability } from './useCheckPCAvailability';

const STEP_MS = 5000;
const FADE_MS = 500;

const loaderAnimatedSteps = [
  { Animation: GrowingPlant, text: 'vtapp.lfa.loader01', textPosition: 'bottom', width: '30%' },
  { Animation: FlyingPlane, text: 'vtapp.lfa.loader02', textPosition: 'top', width: '100%' },
  { Animation: TalkingBubbles, text: 'vtapp.lfa.loader03', textPosition: 'bottom', width: '100%' },
] as const;

const ContentText = ({ title, text }: { title: string; text: string }) => {
  const { t } = useTranslation();
  return (
    <View style={styles.texts}>
      <VTText fontSize={16} textAlign="center">
        {t(title)}
      </VTText>
      <VTText
        fontType="bold"
        fontSize={24}
        lineHeight={29}
        color={useStyledTheme().color.primary}
        textAlign="center"
      >
        {t(text)}
      </VTText>
    </View>
  );
};

type ItemProps = { item: (typeof loaderAnimatedSteps)[number]; active: boolean };

const LFASignUpAnimatedItem = ({ item, active }: ItemProps) => {
  const opacity = useAnimatedTo(active ? 1 : 0, { from: 0, duration: FADE_MS });

  return (
    <Animated.View
      aria-hidden={!active}
      style={[styles.step, item.textPosition === 'top' && styles.textFirst, { opacity }]}
    >
      <View style={[styles.animation, { width: item.width }]}>
        <item.Animation isPlaying={active} />
      </View>
      <ContentText title="vtapp.lfa.loaderTitle" text={item.text} />
    </Animated.View>
  );
};

const LFASignUpLoader = () => {
  const { color } = useStyledTheme();
  const [step, setStep] = useState(0);
  useEffect(() => {
    const handleStep = () => setStep((last) => (last + 1) % loaderAnimatedSteps.length);
    const timer = setInterval(handleStep, STEP_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <LinearGradient colors={[color.white, color.backgroundVtBlue20]} style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      {loaderAnimatedSteps.map((item, index) => (
        <LFASignUpAnimatedItem key={item.text} item={item} active={index === step} />
      ))}
    </LinearGradient>
  );
};

/** Shows animations until the new student's classes are available. */
export const LFASignUpLoading = ({ goToNextStep }: { goToNextStep: () => void }) => {
  useCheckPCAvailability(useLFAFlowContext().contactId, goToNextStep);
  return <LFASignUpLoader />;
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  step: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 30,
    pointerEvents: 'none',
  },
  textFirst: { flexDirection: 'column-reverse' },
  animation: { maxWidth: 420, alignItems: 'center' },
  texts: { paddingHorizontal: 40, gap: 10 },
});
