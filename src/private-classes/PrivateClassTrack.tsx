import { useNavigation } from '@react-navigation/native';
import { useToastMessage } from '@talkvane/components';
import { PCTrack, usePrivateClassContext } from '@talkvane/private-classes';
import { homeTabParams, RootRoute, type NavigationWithin } from '../navigation/routes';
import { PrivateClassRoute, type PrivateClassesParams } from './routes';

export const PrivateClassTrack = () => {
  const { hideToast } = useToastMessage();
  const navigation = useNavigation<NavigationWithin<PrivateClassesParams>>();
  const {
    openedTrack,
    selectedTrackData,
    selectedTrackError,
    trackLessons,
    trackLessonsError,
    refetchTrackLessons,
    selectedTrackLoading,
    isSetSelectTrackLoading,
    isSelectionSettled,
    setSelectLessonTrack,
  } = usePrivateClassContext();
  if (!openedTrack) return null;

  const goHome = () => navigation.navigate(RootRoute.TAB, homeTabParams(), { pop: true });
  return (
    <PCTrack
      track={openedTrack}
      selectedTrack={selectedTrackData}
      isSelectionUnknown={!!selectedTrackError}
      lessons={trackLessons}
      onRetryLessons={trackLessonsError && !trackLessons ? refetchTrackLessons : undefined}
      isLoading={selectedTrackLoading || isSetSelectTrackLoading}
      isSettled={isSelectionSettled}
      onBackPress={navigation.goBack}
      onHomePress={goHome}
      onEnrollPress={() => {
        // Hides the error of an earlier attempt.
        hideToast();
        return setSelectLessonTrack({ lessonTrackUuid: openedTrack.uuid }).catch(() => {});
      }}
      onSelectFeedback={(feedbackUUID) =>
        navigation.navigate(PrivateClassRoute.FEEDBACK, { feedbackUUID })
      }
    />
  );
};
