import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { LiveClassFeedbackService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';

const useFeedback = (key: string, uuid?: string) => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: [key, uuid],
    queryFn: () => LiveClassFeedbackService.getLiveClassFeedbackByUUID(environment, uuid!),
    enabled: !!uuid,
  });
};

export const useLiveClassFeedbackByUUID = ({ feedbackUUID }: { feedbackUUID?: string }) => {
  const { data, isLoading, isError } = useFeedback('liveClassFeedbackById', feedbackUUID);
  return {
    liveClassFeedback: data,
    isLoadingLiveClassFeedbackByUUID: isLoading,
    isErrorLiveClassFeedbackByUUID: isError,
  };
};

/** The feedback that a teacher owes for the class they are in. */
export const useLiveClassActiveFeedback = ({
  teacherFacultyId,
  classroomId,
}: {
  teacherFacultyId?: string;
  classroomId?: number;
}) => {
  const { environment } = useEnvironmentContext();
  const pending = useQuery({
    queryKey: ['teacher-active-live-class-feedback', teacherFacultyId],
    queryFn: () =>
      LiveClassFeedbackService.getLiveClassPendingFeedbackByFacultyId(
        environment,
        teacherFacultyId!,
      ),
    enabled: !!teacherFacultyId,
  });
  const active = useMemo(
    () => pending.data?.find((feedback) => feedback.classroomId === classroomId),
    [pending.data, classroomId],
  );
  const feedback = useFeedback('live-class-active-feedback', active?.uuid);
  return {
    liveClassFeedback: feedback.data,
    isLoadingLiveClassFeedback: pending.isLoading || feedback.isLoading,
    isErrorLiveClassFeedback: feedback.isError,
  };
};
