import { useNavigation } from '@react-navigation/native';
import areEqual from 'fast-deep-equal';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { LessonTrack } from '@talkvane/services';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { usePrivateClassTrackLessons } from '../usePrivateClassTrackLessons';
import { useLocaleTranslate } from '../../session';
import { BodyText, Colors, FontAwesomeProSolid, Heading, useColors } from '../../ui';
import { itemStatusOf } from '../../live-classes/cards/card-step';
import { LiveClassesStatus, type LiveClass } from '../../live-classes/data/live-class';
import { PrivateClassBannerContent } from './PrivateClassBannerContent';
import { bannerMargins, PrivateClassCardBackground } from './frame';
import { ImageWithIcon } from './ImageWithIcon';

/** Whether the student is busy with another class. Only one class is possible at a time. */
const hasOtherClass = (globalStatus: LiveClassesStatus) =>
  globalStatus === LiveClassesStatus.JOINED ||
  globalStatus === LiveClassesStatus.CLASS_READY ||
  globalStatus === LiveClassesStatus.SIGNED_UP;

const LessonsButton = () => {
  const { tUpperCase } = useLocaleTranslate();
  const { navigate } = useNavigation();
  const { onPrimary, primaryVtBlueLight } = useColors();
  const { completedLessons, lessonCount } = usePrivateClassTrackLessons();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() =>
        navigate(RootRoute.ACTIVITIES, { screen: ActivitiesRoute.PRIVATE_CLASSES_LESSONS })
      }
      style={[styles.lessons, { borderTopColor: primaryVtBlueLight }]}
    >
      <BodyText size="small" color={Colors.onPrimary} bold>
        {tUpperCase('vtrn.pc.labels.collectionContent')}
      </BodyText>
      <View style={styles.count}>
        <BodyText size="small" color={Colors.onPrimary} bold>
          {`${completedLessons} / ${lessonCount}`}
        </BodyText>
        <FontAwesomeProSolid name="arrowRight" size={14} color={onPrimary} />
      </View>
    </Pressable>
  );
};

type Props = {
  track: LessonTrack;
  globalStatus: LiveClassesStatus;
  /** The student's private classes. The banner only shows the first one. */
  privateClasses: LiveClass[];
  hasConfirmationSignup: boolean;
};

/** The student's track (a series of private classes), with the sign-up for the next class. */
export const PrivateClassBanner = memo(function PrivateClassBanner({
  track,
  globalStatus,
  privateClasses: [liveClass],
  hasConfirmationSignup,
}: Props) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { logLFA } = useAnalytics();
  const colors = useColors();
  const status = itemStatusOf(liveClass, hasConfirmationSignup);

  const isLocked = !!status || hasOtherClass(globalStatus);
  const seeAll = () => {
    logLFA(AnalyticsEvent.LFAV2_PC_SEE_COLLECTIONS);
    navigate(RootRoute.PRIVATE_CLASSES);
  };
  return (
    <PrivateClassCardBackground containerStyle={bannerMargins}>
      <View style={styles.header}>
        <Heading level="subtitle" aria-level={3} color={Colors.background} style={styles.heading}>
          {t('progress.privateClasses')}
        </Heading>
        <BodyText
          size="small"
          role="link"
          color={Colors.background}
          onPress={seeAll}
          style={styles.seeAll}
        >{`${t('vtapp.studybundle.pc.trackBanner.seeAll')}\u00a0»`}</BodyText>
      </View>
      <ImageWithIcon
        source={{ uri: track.image }}
        height={218}
        overlay={
          isLocked && (
            <View style={styles.lockOverlay}>
              <View
                style={[
                  StyleSheet.absoluteFill,
                  { backgroundColor: colors.onBackgroundAlt, opacity: 0.7 },
                ]}
              />
              <FontAwesomeProSolid name="lock" size={34} color={colors.lightBackground} />
            </View>
          )
        }
      >
        <View style={styles.texts}>
          <BodyText size="section" color={Colors.onPrimary}>
            {t(track.titleKey)}
          </BodyText>
          {!!track.levelLabelKey && (
            <BodyText size="caption" color={Colors.onBackgroundAlt} style={styles.level}>
              {t(track.levelLabelKey)}
            </BodyText>
          )}
          <View style={styles.content}>
            <View style={styles.board}>
              <PrivateClassBannerContent status={status} isLocked={isLocked} />
            </View>
          </View>
        </View>
      </ImageWithIcon>
      <LessonsButton />
    </PrivateClassCardBackground>
  );
}, areEqual);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 16,
  },
  heading: { flexShrink: 1 },
  seeAll: { padding: 8, margin: -8, textDecorationLine: 'underline' },
  lockOverlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  texts: { paddingTop: 36, paddingHorizontal: 16, gap: 8 },
  level: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    // The primary color, 45 % lighter.
    backgroundColor: '#73B9FF',
  },
  content: { minHeight: 180, justifyContent: 'center' },
  board: {
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  lessons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderTopWidth: 1,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
