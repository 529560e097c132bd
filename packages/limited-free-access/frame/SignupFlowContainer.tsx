import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BackButton, StepsCircles, TalkvaneLogoWhite, VTText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { SignUpPage } from './SignUpPage';

type Props = Omit<ComponentProps<typeof SignUpPage>, 'heading'> & {
  step?: 1 | 2 | 3;
  onBackPress: () => void;
  title: string;
  subtitle?: string;
};

/** The layout of the numbered sign-up steps. */
export const SignupFlowContainer = ({ step, onBackPress, title, subtitle, ...rest }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const heading = (
    <>
      <View style={styles.bar}>
        <BackButton
          text={t('vtapp.lfaExplanation.back')}
          color={color.white}
          onPress={onBackPress}
        />
        {step && <StepsCircles steps={3} currentStep={step} />}
      </View>
      <View style={styles.logo}>
        <TalkvaneLogoWhite width={160} />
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
    </>
  );
  return <SignUpPage heading={heading} {...rest} />;
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { marginVertical: 48 },
});
