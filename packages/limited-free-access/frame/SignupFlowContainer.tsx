import { LinearGradient } from '@talkvane/platform';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackButton, StepsCircles, TalkvaneLogoWhite, VTText } from '@talkvane/components';
import { rgba, space, useStyledTheme } from '@talkvane/themes';
import { Circles } from './Circles';

/** With an open keyboard, or on a small phone, the fields need the room. */
const LOW_HEIGHT = 640;

/** As wide as the buttons at the foot of each page. */
export const COLUMN = 380;

type Props = {
  step?: 1 | 2 | 3;
  onBackPress: () => void;
  title: string;
  subtitle?: string;
  children: ReactNode;
};

/** What the numbered steps of the sign-up share. */
export const SignupFlowContainer = ({ step, onBackPress, title, subtitle, children }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const isLow = useWindowDimensions().height < LOW_HEIGHT;
  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View
          style={[
            styles.header,
            {
              backgroundColor: color.primary,
              boxShadow: `0 6px 16px ${rgba(color.primary, 0.25)}`,
            },
          ]}
        >
          <Circles corner="right" />
          <SafeAreaView edges={['top', 'left', 'right']} style={styles.column}>
            <View style={styles.bar}>
              <BackButton
                text={t('vtapp.lfaExplanation.back')}
                color={color.white}
                onPress={onBackPress}
              />
              {step && <StepsCircles steps={3} currentStep={step} />}
            </View>
            <View style={[styles.logo, isLow && styles.lowLogo]}>
              <TalkvaneLogoWhite width={160} height={60} />
            </View>
            <VTText
              role="heading"
              aria-level={1}
              fontType="bold"
              fontSize={24}
              lineHeight={30}
              color={color.white}
            >
              {title}
            </VTText>
            {!!subtitle && (
              <VTText fontSize={16} color={color.white}>
                {subtitle}
              </VTText>
            )}
          </SafeAreaView>
        </View>
        <LinearGradient
          colors={[rgba(color.white, 0.1), color.white, color.backgroundVtBlue20]}
          style={styles.body}
        >
          <SafeAreaView edges={['bottom', 'left', 'right']} style={[styles.column, styles.content]}>
            {children}
          </SafeAreaView>
        </LinearGradient>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flexGrow: 1 },
  header: { borderBottomRightRadius: 60, padding: space.l, zIndex: 1 },
  column: { width: '100%', maxWidth: COLUMN, alignSelf: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { marginVertical: 48 },
  lowLogo: { marginVertical: space.m },
  body: { flexGrow: 1 },
  // As wide as the header's column, with the page's gutter within.
  content: { flexGrow: 1, maxWidth: COLUMN + 2 * space.l, padding: space.l, gap: space.m },
});
