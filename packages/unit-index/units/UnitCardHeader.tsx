import { VTText } from '@talkvane/components';
import { secondaryFontFamily, motion, useIsStill, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AnimatedCircularProgress } from 'react-native-circular-progress';

type CircleProps = {
  size: number;
  unitTaken: number;
  unitRequired: number;
  /** From 0 to 100. */
  unitProgressPercent: number;
  containerStyle?: StyleProp<ViewStyle>;
};

const UnitProgressCircle = ({
  size,
  unitTaken,
  unitRequired,
  unitProgressPercent,
  containerStyle,
}: CircleProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const isStill = useIsStill();
  return (
    <View style={[styles.circle, containerStyle]}>
      <View style={{ width: size, borderRadius: size / 2, backgroundColor: color.white }}>
        <AnimatedCircularProgress
          size={size}
          width={8}
          backgroundWidth={4}
          rotation={0}
          lineCap="round"
          fill={unitProgressPercent}
          duration={isStill ? 0 : 2 * motion.enter}
          tintColor={color.success}
          backgroundColor={color.border}
        >
          {() => (
            <VTText fontSize={40} fontType="bold" color={color.success}>
              {unitTaken}
            </VTText>
          )}
        </AnimatedCircularProgress>
      </View>
      <VTText
        numberOfLines={1}
        fontSize={20}
        fontFamily={secondaryFontFamily}
        textAlign="center"
        style={styles.caption}
      >
        {t('of')} {unitRequired} {t('progress.units')}
      </VTText>
    </View>
  );
};

const UnitCardSimpleHeader = () => {
  const { t } = useTranslation();
  return (
    <VTText fontSize={20} fontType="medium" textAlign="center" style={styles.title}>
      {t('progress.units')}
    </VTText>
  );
};

type Props = { hasProgress: boolean; unitsTaken: number; unitRequired: number };

export const UnitCardHeader = ({ hasProgress, unitsTaken, unitRequired }: Props) =>
  hasProgress ? (
    <UnitProgressCircle
      size={90}
      unitTaken={unitsTaken}
      unitRequired={unitRequired}
      unitProgressPercent={unitRequired ? Math.min((unitsTaken / unitRequired) * 100, 100) : 0}
      containerStyle={styles.circleSpace}
    />
  ) : (
    <UnitCardSimpleHeader />
  );

const styles = StyleSheet.create({
  circle: { alignItems: 'center' },
  circleSpace: { marginBottom: 30 },
  caption: { marginTop: 10 },
  title: { marginTop: 80, marginBottom: 20 },
});
