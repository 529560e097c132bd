import { useNavigation } from '@react-navigation/native';
import Color from 'color';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { LessonTrack } from '@talkvane/services';
import { textStyles } from '@talkvane/themes';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { usePrivateClassTrackLessons } from '../../private-classes/usePrivateClassTrackLessons';
import { useLocaleTranslate } from '../../session';
import { FontAwesomeProSolid, ThemedText, useColors } from '../../ui';
import { useClassActions } from '../cards/useClassActions';
import { type LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { BannerContent, isTaken } from './BannerContent';
import { bannerPlace, PrivateClassCardBackground } from './frame';
import { PictureWithIcon } from './PictureWithIcon';
import { isSignupStep, PrivateClassSignupBanner } from './signup/PrivateClassSignupBanner';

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
      <ThemedText type="onPrimary" style={styles.bold}>
        {tUpperCase('vtrn.pc.labels.collectionContent')}
      </ThemedText>
      <View style={styles.count}>
        <ThemedText type="onPrimary" style={styles.bold}>
          {`${completedLessons} / ${lessonCount}`}
        </ThemedText>
        <FontAwesomeProSolid name="arrowRight" size={14} color={onPrimary} />
      </View>
    </Pressable>
  );
};

/** The student's series of private lessons, and the way to the next of them. */
export const PrivateClassBanner = ({
  track,
  liveClass,
}: {
  track: LessonTrack;
  liveClass: LiveClass;
}) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { logLFA } = useAnalytics();
  const colors = useColors();
  const { state } = useLiveClassContext();
  const status = useClassActions().itemStatusOf(liveClass);

  if (isSignupStep(status)) {
    return <PrivateClassSignupBanner status={status} privateClassId={liveClass.id} />;
  }
  const seeAll = () => {
    logLFA(AnalyticsEvent.LFAV2_PC_SEE_COLLECTIONS);
    navigate(RootRoute.PRIVATE_CLASSES);
  };
  return (
    <View style={bannerPlace}>
      <PrivateClassCardBackground>
        <View style={styles.header}>
          <ThemedText role="heading" aria-level={3} type="background" style={styles.heading}>
            {t('progress.privateClasses')}
          </ThemedText>
          <ThemedText
            role="link"
            type="background"
            onPress={seeAll}
            style={styles.seeAll}
          >{`${t('vtapp.studybundle.pc.trackBanner.seeAll')}\u00a0»`}</ThemedText>
        </View>
        <PictureWithIcon
          source={{ uri: track.image }}
          height={218}
          veil={
            (!!status || isTaken(state.status)) && (
              <View style={styles.veil}>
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
            <ThemedText type="onPrimary" style={textStyles.section}>
              {t(track.titleKey)}
            </ThemedText>
            <ThemedText
              type="onBackgroundAlt"
              style={[styles.level, { backgroundColor: Color(colors.primary).lighten(0.45).hex() }]}
            >
              {t(track.levelLabelKey)}
            </ThemedText>
            <View style={styles.content}>
              <BannerContent liveClass={liveClass} status={status} />
            </View>
          </View>
        </PictureWithIcon>
        <LessonsButton />
      </PrivateClassCardBackground>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 16,
  },
  heading: { ...textStyles.section, fontSize: 18, flexShrink: 1 },
  seeAll: { ...textStyles.small, padding: 8, margin: -8, textDecorationLine: 'underline' },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  texts: { paddingTop: 36, paddingHorizontal: 16, gap: 8 },
  level: {
    ...textStyles.caption,
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
  },
  content: { height: 180, alignItems: 'center', justifyContent: 'center', gap: 12 },
  lessons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderTopWidth: 1,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bold: { ...textStyles.small, fontWeight: 'bold' },
});
