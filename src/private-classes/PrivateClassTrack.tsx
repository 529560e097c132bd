import { useNavigation } from '@react-navigation/native';
import { reportError } from '@talkvane/platform';
import { PCTrack, usePrivateClassContext } from '@talkvane/private-classes';
import { homePlace, RootRoute, type NavigationWithin } from '../navigation/routes';
import { PrivateClassRoute, type PrivateClassesParams } from './routes';

export const PrivateClassTrack = () => {
  const navigation = useNavigation<NavigationWithin<PrivateClassesParams>>();
  const {
    openedTrack,
    selectedTrackData,
    trackLessons,
    selectedTrackLoading,
    isSetSelectTrackLoading,
    isSelectionSettled,
    setSelectLessonTrack,
  } = usePrivateClassContext();
  if (!openedTrack) return null;

  const goHome = () => navigation.navigate(RootRoute.TAB, homePlace, { pop: true });
  return (
    <PCTrack
      track={openedTrack}
      selectedTrack={selectedTrackData}
      lessons={trackLessons}
      isLoading={selectedTrackLoading || isSetSelectTrackLoading}
      isSettled={isSelectionSettled}
      onBackPress={navigation.goBack}
      onHomePress={goHome}
      onEnrollPress={() =>
        setSelectLessonTrack({ lessonTrackUuid: openedTrack.uuid }).catch(reportError)
      }
      onSelectFeedback={(feedbackUUID) => {
        if (feedbackUUID) navigation.navigate(PrivateClassRoute.FEEDBACK, { feedbackUUID });
      }}
    />
  );
};
