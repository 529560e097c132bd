import { usePrivateClassLessons } from '@talkvane/hooks';
import { usePrivateClassTrack } from '../../private-classes/usePrivateClassTrack';
import { useProfileContext } from '../../session';

/** Topics for a private class: the lessons of the student's track, or a topic of their own. */
export const useLessonsWithFreeTopic = () => {
  const { contactId } = useProfileContext().profile;
  const { data: track } = usePrivateClassTrack();
  const query = usePrivateClassLessons({
    contactId,
    lessonTrackUuid: track?.uuid,
    showFreeFormLesson: true,
  });
  return { lessonsWithFreeTopic: query.data, remove: query.refetch, query };
};
