import { LiveClassFeedbackService } from '@talkvane/services';
import { useQueryById } from './useQueryById';

const useFeedback = (key: string, uuid?: string) =>
  useQueryById(key, uuid, LiveClassFeedbackService.getLiveClassFeedbackByUUID);

export const useLiveClassFeedbackByUUID = ({ feedbackUUID }: { feedbackUUID?: string }) => {
  const { data, isLoading, isError } = useFeedback('liveClassFeedbackById', feedbackUUID);
  return {
    liveClassFeedback: data,
    isLoadingLiveClassFeedbackByUUID: isLoading,
    isErrorLiveClassFeedbackByUUID: isError,
  };
};

/** The feedback that a teacher still has to write for the current class. */
export const useLiveClassActiveFeedback = ({
  teacherFacultyId,
  classroomId,
}: {
  teacherFacultyId?: string;
  classroomId?: number;
}) => {
  const pending = useQueryById(
    'teacher-active-live-class-feedback',
    teacherFacultyId,
    LiveClassFeedbackService.getLiveClassPendingFeedbackByFacultyId,
  );
  const active = pending.data?.find((feedback) => feedback.classroomId === classroomId);
  const feedback = useFeedback('live-class-active-feedback', active?.uuid);
  return {
    liveClassFeedback: feedback.data,
    isLoadingLiveClassFeedback: pending.isLoading || feedback.isLoading,
    isErrorLiveClassFeedback: feedback.isError,
  };
};
