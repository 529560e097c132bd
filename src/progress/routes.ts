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
  /** The same object as in the list, so that a rating on this screen also shows in the list. */
  TeacherFeedback: { item: FeedbackRequest };
  CertificateAction: { level: number };
};
