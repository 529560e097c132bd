import { showFailure, VTModal } from '@talkvane/components';
import type { LessonTrack, LiveClassLesson } from '@talkvane/services';
import { space, useDimension } from '@talkvane/themes';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PCTrackLessonList } from '../lessons/PCLessonList';
import { PCReceivedFeedback } from '../PCReceivedFeedback';
import { PCLessonDetails } from './PCLessonDetails';
import { PCTrackBanner } from './PCTrackBanner';

type Props = {
  track: LessonTrack;
  selectedTrack?: LessonTrack;
  /** Nobody knows whether the student has a track: it couldn't be asked. */
  isSelectionUnknown?: boolean;
  /** Absent while the lessons load. */
  lessons?: LiveClassLesson[];
  /** Given when the lessons couldn't be had. */
  onRetryLessons?: () => Promise<unknown>;
  isLoading: boolean;
  /** No enrolment, nor the reload after it, is under way: one that failed is over. */
  isSettled?: boolean;
  onBackPress: () => void;
  onEnrollPress: () => unknown;
  onHomePress: () => void;
  /** Not called where a window has room for the feedback. */
  onSelectFeedback: (feedbackUuid: string) => void;
};

/** One series of private lessons, and the way into it. */
export const PCTrack = ({
  track,
  selectedTrack,
  isSelectionUnknown,
  lessons,
  onRetryLessons,
  isLoading,
  isSettled,
  onBackPress,
  onEnrollPress,
  onHomePress,
  onSelectFeedback,
}: Props) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const { height } = useWindowDimensions();
  const [feedback, setFeedback] = useState('');
  const closeFeedback = () => setFeedback('');
  const giveUpFeedback = useCallback(() => {
    setFeedback('');
    showFailure();
  }, []);
  const enrolled = track.uuid === selectedTrack?.uuid;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PCTrackBanner
        image={track.image}
        title={t(track.titleKey)}
        description={t(track.descriptionKey)}
        recommended={!!track.recommended}
        enrolled={enrolled}
        isEnrolledAnyTrack={!!selectedTrack || !!isSelectionUnknown}
        isLoading={isLoading}
        isSettled={isSettled}
        onBackPress={onBackPress}
        onEnroll={enrolled ? onHomePress : onEnrollPress}
      />
      <View style={[styles.below, !isMobile && styles.beside]}>
        <PCTrackLessonList
          lessons={lessons}
          onRetry={onRetryLessons}
          onPressFeedback={isMobile ? onSelectFeedback : setFeedback}
        />
        <PCLessonDetails
          lessonCount={track.lessonCount}
          trackUuid={track.uuid}
          experienceLevel={t(track.levelLabelKey)}
        />
      </View>
      {!isMobile && (
        <VTModal
          accessibilityLabel={t('vtrn.pc.buttons.feedback')}
          visible={!!feedback}
          onClose={closeFeedback}
          style={{ maxHeight: height * 0.75 }}
        >
          {!!feedback && <PCReceivedFeedback feedbackUUID={feedback} onClose={giveUpFeedback} />}
        </VTModal>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1200, alignSelf: 'center', padding: space.m },
  below: { marginTop: space.xl, gap: space.xl },
  beside: { flexDirection: 'row', justifyContent: 'space-between' },
});
