import { LinearGradient } from '@talkvane/platform';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LevelBadge, VTButton, VTText } from '@talkvane/components';
import { LFA_LEVEL_MAP, LFALevelType } from '@talkvane/shared-types';
import { space, useStyledTheme } from '@talkvane/themes';
import { Rays } from './Rays';

/** `goToNextStep` resolves to false if it failed, so that the student can press the button again. */
type Props = { goToNextStep: () => Promise<boolean> };

export const LFAConfirmLevel = ({ goToNextStep }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [isBusy, setIsBusy] = useState(false);
  const submit = async () => {
    setIsBusy(true);
    setIsBusy(await goToNextStep());
  };
  return (
    <LinearGradient
      colors={[color.primary, color.primary, color.lightPrimary, color.lightPrimary]}
      locations={[0, 0.5, 0.5, 1]}
      style={styles.screen}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <SafeAreaView style={styles.column}>
          <View style={styles.texts}>
            <VTText
              role="heading"
              aria-level={1}
              fontType="bold"
              fontSize={32}
              lineHeight={38}
              textAlign="center"
              color={color.white}
            >
              {t('lfa.level_confirmation.title')}
            </VTText>
            <VTText fontType="semiBold" fontSize={16} textAlign="center" color={color.white}>
              {t('lfa.level_confirmation.subtitle')}
            </VTText>
          </View>
          <View style={styles.medal}>
            <Rays />
            <LevelBadge
              level={LFA_LEVEL_MAP[LFALevelType.BEGINNER] ?? 1}
              size={200}
              containerStyle={styles.badge}
            />
          </View>
          <VTButton
            type="accent"
            size="large"
            disabled={isBusy}
            loading={isBusy}
            onPress={submit}
            style={styles.button}
          >
            {t('lfa.level_confirmation.cta')}
          </VTButton>
        </SafeAreaView>
      </ScrollView>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: space.l,
    gap: space.l,
  },
  texts: { gap: space.s },
  medal: { alignItems: 'center' },
  // Moves the badge up, so that it overlaps the lower edge of the rays.
  badge: { marginTop: -220 },
  button: { width: 263 },
});
