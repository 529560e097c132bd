import { useNavigation } from '@react-navigation/native';
import { VTButton } from '@talkvane/components';
import { rgba, shadow, textStyles, useDimension } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useIsLevelExamDue } from '../../exams/useIsLevelExamDue';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { useLessons } from '../../lessons/useLessons';
import { BodyText, Colors, useColors, fullBleed } from '../../ui';
import EmptyCarousel from '../../ui/carousel/EmptyCarousel';
import { splitAtLink } from './split-at-link';

export const LessonEmptyType = { ERROR: 'ERROR', COMPLETED: 'COMPLETED' } as const;
export type LessonEmptyType = keyof typeof LessonEmptyType;

const StatusImage = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="contain" style={styles.image} aria-hidden />
);

const NoLessons = () => {
  const { t } = useTranslation();
  const [retry, isRunning] = useSingleFlight(useLessons().getLessons);
  return (
    <>
      <StatusImage source={require('../../assets/images/mini-lessons/icon-fail-conection.png')} />
      <BodyText centered>{t('studybundle.lessons.serviceDown')}</BodyText>
      <VTButton
        mode="text"
        loading={isRunning}
        labelStyle={styles.retry}
        onPress={() => void retry()}
      >
        {t('RETRY')}
      </VTButton>
    </>
  );
};

const AllLessonsDone = () => {
  const { t } = useTranslation();
  const isExamDue = useIsLevelExamDue();
  const navigation = useNavigation();
  const { before, hasLink, after } = splitAtLink(t('studybundle.lessons.goToUnitIndex'));
  const goToUnitIndex = () =>
    navigation.navigate(RootRoute.ACTIVITIES, { screen: ActivitiesRoute.UNIT_INDEX });
  return (
    <>
      <StatusImage
        source={require('../../assets/images/mini-lessons/icon-completed-lessons.png')}
      />
      <BodyText centered bold>
        {t('studybundle.lessons.completedUnitsTitle')}
      </BodyText>
      {isExamDue && (
        <BodyText centered>{t('studybundle.lessons.completedUnitsDescription')}</BodyText>
      )}
      <BodyText centered>
        {before}
        {hasLink && (
          <BodyText role="link" color={Colors.primary} style={styles.link} onPress={goToUnitIndex}>
            {t('activation.student_info.errors.phone_number.valid.here')}
          </BodyText>
        )}
        {after}
      </BodyText>
    </>
  );
};

/** Replaces the lessons if all of them are completed, or if they fail to load. */
export default function LessonEmptyView({ type }: { type: LessonEmptyType }) {
  const { primary, primaryLight, background } = useColors();
  const { isLargeScreen } = useDimension();
  const bar = { height: 14, backgroundColor: rgba(primary, 0.1) };
  return (
    <View style={[styles.section, fullBleed(primaryLight)]}>
      <View style={[bar, { width: '60%', height: 24 }]} />
      <View style={styles.subtitle}>
        <View style={[bar, { width: 80 }]} />
        <View style={[bar, { flex: 1 }]} />
      </View>
      <EmptyCarousel>
        <View style={styles.overlay}>
          <View
            style={[styles.box, isLargeScreen && styles.limited, { backgroundColor: background }]}
          >
            {type === LessonEmptyType.ERROR ? <NoLessons /> : <AllLessonsDone />}
          </View>
        </View>
      </EmptyCarousel>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 24, paddingHorizontal: 15, paddingVertical: 24 },
  subtitle: { flexDirection: 'row', gap: 10, marginTop: 12 },
  overlay: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    ...shadow.card,
    alignItems: 'center',
    gap: 16,
    width: '90%',
    padding: 32,
    borderRadius: 16,
  },
  limited: { maxWidth: 480 },
  retry: { ...textStyles.row, color: Colors.secondary },
  image: { width: 72, height: 72 },
  link: { textDecorationLine: 'underline' },
});
