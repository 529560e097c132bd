import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TalkvaneLogoWhite, VTButton, VTText } from '@talkvane/components';
import { LFA_LEVEL_MAP, LFALevelType } from '@talkvane/shared-types';
import { space, useStyledTheme } from '@talkvane/themes';
import { SignUpPage } from '../frame/SignUpPage';
import { LFASelectionCard } from './LFASelectionCard';
import { useLFALevelSelection } from './useLFALevelSelection';

const LFA_LEVEL_OPTIONS = [
  {
    title: 'lfa.level_selection.card1.title',
    description: 'lfa.level_selection.card1.description',
    value: LFALevelType.BEGINNER,
  },
  {
    title: 'lfa.level_selection.card2.title',
    description: 'lfa.level_selection.card2.description',
    value: LFALevelType.LEVEL_TEST,
  },
] as const;

/** `goToNextStep` resolves to false if it failed, so that the student can press the button again. */
type Props = { goToNextStep: (choice: LFALevelType) => Promise<boolean> };

export const LFAChooseLevel = ({ goToNextStep }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { setStudentLevel } = useLFALevelSelection();
  const [choice, setChoice] = useState<LFALevelType>();
  const [isBusy, setIsBusy] = useState(false);

  const submit = async () => {
    if (!choice) return;
    setIsBusy(true);
    const level = LFA_LEVEL_MAP[choice];
    const isPlaced = !level || (await setStudentLevel(level));
    setIsBusy(isPlaced && (await goToNextStep(choice)));
  };

  return (
    <SignUpPage
      heading={
        <View style={styles.heading}>
          <TalkvaneLogoWhite width={120} />
          <VTText
            role="heading"
            aria-level={1}
            fontType="bold"
            fontSize={26}
            lineHeight={32}
            textAlign="center"
            color={color.white}
          >
            {t('lfa.level_selection.title')}
          </VTText>
        </View>
      }
      image={require('../images/crossroads.png')}
      button={
        <VTButton
          type="accent"
          size="large"
          disabled={!choice || isBusy}
          loading={isBusy}
          onPress={submit}
        >
          {t('lfa.level_selection.cta')}
        </VTButton>
      }
    >
      <VTText fontType="bold" fontSize={16}>
        {t('lfa.level_selection.question')}
      </VTText>
      <View role="radiogroup" style={styles.cards}>
        {LFA_LEVEL_OPTIONS.map(({ title, description, value }) => (
          <LFASelectionCard
            key={value}
            title={t(title)}
            description={t(description)}
            selected={value === choice}
            onPress={() => !isBusy && setChoice(value)}
          />
        ))}
      </View>
    </SignUpPage>
  );
};

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: space.l, paddingVertical: space.m },
  cards: { gap: space.m, marginBottom: space.s },
});
