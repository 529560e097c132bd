import { usePrivateClassLessons } from '@talkvane/hooks';
import { useProfileContext } from '../session';
import { usePrivateClassTrack } from './usePrivateClassTrack';

/** How far the student is in the series of private lessons; blanks until that is known. */
export const usePrivateClassTrackLessons = () => {
  const { contactId } = useProfileContext().profile;
  // Only students who have the feature have a track here, and without one nothing is asked.
  const { data: track } = usePrivateClassTrack();
  const lessons = usePrivateClassLessons({ contactId, lessonTrackUuid: track?.uuid });
  return {
    ...lessons,
    completedLessons: lessons.data?.filter(({ lessonTaken }) => lessonTaken).length ?? ' ',
    lessonCount: lessons.data?.length ?? ' ',
  };
};
