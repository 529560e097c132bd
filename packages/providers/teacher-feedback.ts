import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useEnvironmentContext } from '@talkvane/hooks';
import {
  LiveClassFeedbackService,
  LiveClassLessonService,
  LiveClassRubricsService,
  LocationService,
  PersonProfileService,
  TeacherService,
} from '@talkvane/services';

type Teacher = { sfdcFacultyId?: string } | null | undefined;

export const usePendingFeedbacks = ({ teacherProfile }: { teacherProfile: Teacher }) => {
  const { environment } = useEnvironmentContext();
  const facultyId = teacherProfile?.sfdcFacultyId;
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: ['pending-feedbacks', facultyId],
    queryFn: () => TeacherService.getFeedbacksByTeacherId(environment, facultyId!),
    enabled: !!facultyId,
  });
  return {
    pendingFeedbacks: data,
    isLoadingPendingFeedbacks: isLoading,
    isErrorPendingFeedbacks: isError,
    reFetchPendingFeedbacks: refetch,
  };
};

/** What the teacher owes one student for one class. */
export const useLiveClassPendingFeedback = ({
  teacherProfile,
  studentId,
  classroomId,
}: {
  teacherProfile: Teacher;
  studentId?: number;
  classroomId?: number;
}) => {
  const pending = usePendingFeedbacks({ teacherProfile });
  const { pendingFeedbacks } = pending;
  const pendingFeedback = useMemo(
    () =>
      studentId
        ? pendingFeedbacks?.find(
            (feedback) => feedback.studentId === studentId && feedback.classroomId === classroomId,
          )
        : undefined,
    [pendingFeedbacks, studentId, classroomId],
  );
  return {
    pendingFeedback,
    isLoadingPendingFeedback: pending.isLoadingPendingFeedbacks,
    isErrorPendingFeedback: pending.isErrorPendingFeedbacks,
    reFetchPendingFeedback: pending.reFetchPendingFeedbacks,
  };
};

export const useStudentProfileLite = ({ studentId }: { studentId?: number }) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['studentProfileLite', studentId],
    queryFn: () => PersonProfileService.getLiteProfileTeacherById(environment, studentId!),
    enabled: !!studentId,
  });
  return {
    studentProfile: data,
    isLoadingStudentProfile: isLoading,
    isErrorStudentProfile: isError,
    countryCode: data?.countryCode,
  };
};

export const useCountry = ({ countryId }: { countryId?: number }) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['country', countryId],
    queryFn: () => LocationService.getCountryById(environment, countryId!),
    enabled: !!countryId,
  });
  return { country: data, isLoadingCountry: isLoading, isErrorCountry: isError };
};

export const useLiveClassFeedbacks = ({ contactId }: { contactId?: string }) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['liveClassFeedbacks', contactId],
    queryFn: () => LiveClassFeedbackService.getLiveClassFeedbacks(environment, contactId!),
    enabled: !!contactId,
  });
  return {
    liveClassFeedbacks: data,
    isLoadingLiveClassFeedbacks: isLoading,
    isErrorLiveClassFeedbacks: isError,
    isFirstClass: !isLoading && !data?.length,
  };
};

export const useLiveClassLesson = ({
  isTeacher,
  contactId,
}: {
  isTeacher: boolean;
  contactId?: string;
}) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['liveClassLesson', contactId],
    queryFn: () => LiveClassLessonService.getLiveClassLessons(environment, contactId!, isTeacher),
    enabled: !!contactId,
  });
  return {
    liveClassLessons: data,
    isLoadingLiveClassLessons: isLoading,
    isErrorLiveClassLessons: isError,
  };
};

export const useLiveClassRubrics = ({ lessonId }: { lessonId?: number }) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['liveclassrubrics', lessonId],
    queryFn: () => LiveClassRubricsService.getLiveClassRubrics(environment, lessonId!),
    enabled: !!lessonId,
  });
  return { data, isLoading, isError };
};
