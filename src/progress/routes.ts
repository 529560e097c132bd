import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FeedbackRequest } from './feedback/useTeacherFeedbackApi';

export const ProgressRoute = {
  PROGRESS_TABS: 'ProgressTabs',
  TEACHER_FEEDBACK: 'TeacherFeedback',
  CERTIFICATE_ACTION: 'CertificateAction',
} as const;

export const ProgressTabRoute = {
  PROGRESS: 'Progress',
  FEEDBACK_LIST: 'FeedbackList',
  CERTIFICATES: 'Certificates',
} as const;

export type ProgressTabParams = {
  Progress: undefined;
  FeedbackList: undefined;
  Certificates: undefined;
};

export type ProgressParams = {
  ProgressTabs: NavigatorScreenParams<ProgressTabParams> | undefined;
  /** The list's own record, so that a rating given in the detail shows in the list. */
  TeacherFeedback: { item: FeedbackRequest };
  CertificateAction: { level: number };
};
