import { Stepper, TapGuard, VTText } from '@talkvane/components';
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

/** The titled panel for the stepper, beside the content on large screens. */
const TitledPanel = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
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
        {children}
      </LinearGradient>
    </View>
  );
};

/** The layout of the numbered steps. With free access, steps have no numbers and no stepper. */
export const WrapperWithStepper = ({
  steps,
  currentStep,
  children,
  containerStyle,
  onLayout,
}: Props) => {
  const { isLfa } = useLCOnboardingContext();
  const { isDesktop } = useDimension();
  const { color } = useStyledTheme();
  if (isLfa) return <TapGuard style={styles.bare}>{children}</TapGuard>;
  const stepper = <Stepper steps={steps} currentStep={currentStep} horizontal={!isDesktop} />;
  // Both layouts have the content at the same position in the tree, so that it keeps its state when a tablet
  // rotates.
  return (
    <View
      testID={isDesktop ? 'wrapper-stepper-desktop' : 'wrapper-stepper-mobile'}
      onLayout={(event) => isDesktop && onLayout?.(event)}
      style={isDesktop ? styles.desktop : styles.mobile}
    >
      {isDesktop ? (
        <TitledPanel>{stepper}</TitledPanel>
      ) : (
        <View style={[styles.above, { borderColor: color.border }]}>{stepper}</View>
      )}
      <TapGuard style={[isDesktop ? styles.desktopContent : styles.mobileContent, containerStyle]}>
        {children}
      </TapGuard>
    </View>
  );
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
  above: { paddingBottom: 20, borderBottomWidth: 2, marginBottom: 24 },
  mobileContent: { flex: 1 },
});
