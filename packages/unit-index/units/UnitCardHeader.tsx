import { Gauge, InterText, VTText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type CircleProps = {
  size: number;
  unitTaken: number;
  unitRequired: number;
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
  return (
    <View style={[styles.circle, containerStyle]}>
      <Gauge
        size={size}
        backgroundWidth={4}
        lineCap="round"
        fill={unitProgressPercent}
        tintColor={color.success}
      >
        <VTText fontSize={40} fontType="bold" color={color.success}>
          {unitTaken}
        </VTText>
      </Gauge>
      <InterText numberOfLines={1} fontSize={20} textAlign="center" style={styles.caption}>
        {t('of')} {unitRequired} {t('progress.units')}
      </InterText>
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
