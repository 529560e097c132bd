import { useMemo } from 'react';
import { useQueryById } from '@talkvane/hooks';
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
  const query = useQueryById(
    'pending-feedbacks',
    teacherProfile?.sfdcFacultyId,
    TeacherService.getFeedbacksByTeacherId,
  );
  return {
    pendingFeedbacks: query.data,
    isLoadingPendingFeedbacks: query.isLoading,
    isErrorPendingFeedbacks: query.isError,
    reFetchPendingFeedbacks: query.refetch,
  };
};

/** The feedback that the teacher still has to write about a student in a class. */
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
  const query = useQueryById(
    'studentProfileLite',
    studentId,
    PersonProfileService.getLiteProfileTeacherById,
  );
  return {
    studentProfile: query.data,
    isLoadingStudentProfile: query.isLoading,
    isErrorStudentProfile: query.isError,
    countryCode: query.data?.countryCode,
  };
};

export const useCountry = ({ countryId }: { countryId?: number }) => {
  const query = useQueryById('country', countryId, LocationService.getCountryById);
  return { country: query.data, isLoadingCountry: query.isLoading, isErrorCountry: query.isError };
};

export const useLiveClassFeedbacks = ({ contactId }: { contactId?: string }) => {
  const query = useQueryById(
    'liveClassFeedbacks',
    contactId,
    LiveClassFeedbackService.getLiveClassFeedbacks,
  );
  return {
    liveClassFeedbacks: query.data,
    isLoadingLiveClassFeedbacks: query.isLoading,
    isErrorLiveClassFeedbacks: query.isError,
    isFirstClass: !query.isLoading && !query.data?.length,
  };
};

export const useLiveClassLesson = ({
  isTeacher,
  contactId,
}: {
  isTeacher: boolean;
  contactId?: string;
}) => {
  const query = useQueryById('liveClassLesson', contactId, (environment, id) =>
    LiveClassLessonService.getLiveClassLessons(environment, id, isTeacher),
  );
  return {
    liveClassLessons: query.data,
    isLoadingLiveClassLessons: query.isLoading,
    isErrorLiveClassLessons: query.isError,
  };
};

export const useLiveClassRubrics = ({ lessonId }: { lessonId?: number }) =>
  useQueryById('liveclassrubrics', lessonId, LiveClassRubricsService.getLiveClassRubrics);
