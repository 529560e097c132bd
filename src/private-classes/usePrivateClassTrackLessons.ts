import { usePrivateClassLessons } from '@talkvane/hooks';
import { useProfileContext } from '../session';
import { usePrivateClassTrack } from './usePrivateClassTrack';

/**
 * The student's progress in their track of private classes. The numbers are blank until the lessons have
 * loaded.
 */
export const usePrivateClassTrackLessons = () => {
  const { contactId } = useProfileContext().profile;
  // Only beta testers have a track. Without a track, the query for the lessons doesn't run.
  const { data: track } = usePrivateClassTrack();
  const lessons = usePrivateClassLessons({ contactId, lessonTrackUuid: track?.uuid });
  return {
    ...lessons,
    completedLessons: lessons.data?.filter(({ lessonTaken }) => lessonTaken).length ?? ' ',
    lessonCount: lessons.data?.length ?? ' ',
  };
};
