import { Stepper, VTText } from '@talkvane/components';
import { rgba, secondaryFontFamily, useDimension, useStyledTheme } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useLCOnboardingContext } from './context';

type Props = Pick<ViewProps, 'onLayout'> & {
  children: ReactNode;
  steps: string[];
  currentStep: number;
  containerStyle?: StyleProp<ViewStyle>;
};

type LayoutProps = Omit<Props, 'steps' | 'currentStep'> & { stepper: ReactNode };

const WrapperWithStepperDesktop = ({
  stepper,
  children,
  containerStyle,
  onLayout,
}: LayoutProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <View testID="wrapper-stepper-desktop" onLayout={onLayout} style={styles.desktop}>
      <View>
        <VTText
          accessibilityRole="header"
          fontFamily={secondaryFontFamily}
          fontType="semiBold"
          fontSize={29}
          color={color.primary}
          style={styles.title}
        >
          {t('vtapp.lconboarding.title.title')}
        </VTText>
        <LinearGradient
          colors={[color.white, rgba(color.lightPrimary, 0.25), color.white]}
          style={styles.panel}
        >
          {stepper}
        </LinearGradient>
      </View>
      <View style={[styles.desktopContent, containerStyle]}>{children}</View>
    </View>
  );
};

const WrapperWithStepperMobile = ({ stepper, children, containerStyle }: LayoutProps) => {
  const { color } = useStyledTheme();
  return (
    <View testID="wrapper-stepper-mobile" style={styles.mobile}>
      {stepper}
      <View style={[styles.line, { backgroundColor: color.border }]} />
      <View style={[styles.mobileContent, containerStyle]}>{children}</View>
    </View>
  );
};

/** The frame of the numbered steps; those of free access have none. */
export const WrapperWithStepper = ({ steps, currentStep, ...layout }: Props) => {
  const { isLfa } = useLCOnboardingContext();
  const { isDesktop } = useDimension();
  if (isLfa) return <View style={styles.bare}>{layout.children}</View>;
  const stepper = <Stepper steps={steps} currentStep={currentStep} horizontal={!isDesktop} />;
  const Layout = isDesktop ? WrapperWithStepperDesktop : WrapperWithStepperMobile;
  return <Layout {...layout} stepper={stepper} />;
};

const styles = StyleSheet.create({
  bare: { paddingHorizontal: 15 },
  desktop: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: 1120,
    minHeight: 470,
    alignSelf: 'center',
    paddingHorizontal: 15,
  },
  title: { width: 300 },
  panel: { width: 300, flex: 1, paddingVertical: 40, paddingLeft: 20 },
  desktopContent: { flex: 1, maxWidth: 760, marginLeft: 48 },
  mobile: { flex: 1, padding: 15 },
  line: { height: 2, marginTop: 20, marginBottom: 24 },
  mobileContent: { flex: 1 },
});
