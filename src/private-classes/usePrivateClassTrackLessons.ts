import { usePrivateClassLessons } from '@talkvane/hooks';
import { useProfileContext } from '../session';
import { usePrivateClassTrack } from './usePrivateClassTrack';

/**
 * The student's progress in their track of private classes. The numbers are blank until the lessons have
 * loaded.
 */
export const usePrivateClassTrackLessons = () => {
  const { contactId } = useProfileContext().profile;
  // Without the feature there is no track, and without a track no lessons are requested.
  const { data: track } = usePrivateClassTrack();
  const lessons = usePrivateClassLessons({ contactId, lessonTrackUuid: track?.uuid });
  return {
    ...lessons,
    completedLessons: lessons.data?.filter(({ lessonTaken }) => lessonTaken).length ?? ' ',
    lessonCount: lessons.data?.length ?? ' ',
  };
};
