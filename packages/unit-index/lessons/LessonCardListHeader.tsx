import { ProgressBar, Skeleton, VTText } from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { toUpperCase } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '../BackButton';

type MobileProps = { levelNumber: string; onBackPress: () => void };

/** The header above a unit's lessons on phones, where they fill the page. */
export const LessonCardListMobileHeader = ({ levelNumber, onBackPress }: MobileProps) => {
  const { t } = useTranslation();
  const { dark1 } = useStyledTheme().color;
  return (
    <View style={styles.mobile}>
      <View style={styles.cell}>
        <BackButton color={dark1} onPress={onBackPress} />
      </View>
      <VTText
        accessibilityRole="header"
        fontSize={20}
        fontType="bold"
        textAlign="center"
        style={styles.level}
      >
        {t('Level')} {levelNumber}
      </VTText>
      <View style={styles.cell} />
    </View>
  );
};

const UnitTitle = ({ children }: { children: string }) => {
  const { isMobile } = useDimension();
  return (
    <VTText fontSize={16} fontType="medium" style={[styles.title, isMobile && styles.narrowTitle]}>
      {children}
    </VTText>
  );
};

type HeaderProps = { unitNumber: string; percentage: number };

const LessonCardListProgressHeader = ({ unitNumber, percentage }: HeaderProps) => {
  const { t } = useTranslation();
  return (
    <>
      <UnitTitle>{`${t('Unit')} ${unitNumber}`}</UnitTitle>
      <ProgressBar percentage={percentage} />
    </>
  );
};

const LessonCardListSimpleHeader = ({ unitNumber }: Pick<HeaderProps, 'unitNumber'>) => {
  const { t, i18n } = useTranslation();
  return <UnitTitle>{`${toUpperCase(t('Unit'), i18n.language)} ${unitNumber}`}</UnitTitle>;
};

const LessonCardListLoading = () => {
  const { isMobile } = useDimension();
  return (
    <>
      <Skeleton height={24} width="20%" style={isMobile && { marginBottom: 30 }} />
      <Skeleton height={4} width={isMobile ? '90%' : '75%'} />
    </>
  );
};

type Props = HeaderProps & { isLoading: boolean; hasProgress: boolean };

export const LessonCardListHeader = ({ isLoading, hasProgress, ...unit }: Props) => {
  const { isMobile } = useDimension();
  const justifyContent = hasProgress ? 'space-between' : 'space-around';
  return (
    <View style={[styles.header, isMobile ? styles.narrow : [styles.wide, { justifyContent }]]}>
      {isLoading ? (
        <LessonCardListLoading />
      ) : hasProgress ? (
        <LessonCardListProgressHeader {...unit} />
      ) : (
        <LessonCardListSimpleHeader {...unit} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  mobile: { flexDirection: 'row', alignItems: 'center', marginTop: 20, marginBottom: 40 },
  cell: { flex: 1 },
  level: { flexShrink: 1 },
  header: { marginBottom: 12 },
  narrow: { alignItems: 'center' },
  wide: { flexDirection: 'row', alignItems: 'center' },
  title: { marginRight: 16 },
  narrowTitle: { marginRight: 0, marginBottom: 40 },
});
