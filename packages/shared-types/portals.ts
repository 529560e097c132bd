import { stringEnum, type ValueOf } from './string-enum';

/** A TypeScript enum instead of an object, because the portals also look up the names by their numbers. */
export enum NotificationType {
  GenericNotification = 1,
  GenericPopupNotification,
  LiveClassNotification,
  PaymentNotification,
  LevelComplete,
  UnitComplete,
  AccountStatusNotification,
  RequestToWorkNotification,
  RequestToTeachNotification,
  GenericPlacementTestNotification,
  DelinquentAccountStatusNotification,
  LiveClassSurveyNotification,
  GearCheckNotification,
  LiveClassDeniedNotification,
  LiveClassNeedHelpNotification,
  LiveClassTeacherNotInCRNotification,
  LiveClassReminderNotification,
  FeaturePopUpNotification,
  LevelZeroNotification,
  TeacherFeedbackNotification,
  SuggestedActivitiesNotification,
  ProfileCompletionNotification,
  LiveClassTeacherReminderNotification,
  MidLevelTestNotification,
  GamificationNotification,
}

export const ReportType = stringEnum(
  'LICENSES',
  'PERIOD',
  'MONTHLY',
  'HISTORICAL',
  'MONTHLY_LIVE_CLASSES',
  'STUDY_PLAN',
  'ACTIVITY_BY_PERIOD',
);
export type ReportType = ValueOf<typeof ReportType>;

export const ReportFileType = stringEnum('XLS', 'XLSX', 'CSV');
export type ReportFileType = ValueOf<typeof ReportFileType>;

export const ContentType = {
  XLS: 'application/vnd.ms-excel',
  XLSX: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  CSV: 'text/csv',
} as const;
export type ContentType = ValueOf<typeof ContentType>;

/** The columns of the HR portal's student list. */
export const StudentsListField = stringEnum(
  'NAME',
  'EMAIL',
  'LANGUAGE',
  'INACTIVE_DAYS',
  'LAST_ACTIVITY',
  'PLAN_TYPE',
  'PRIVATE_CLASSES',
  'STATUS',
  'EXPIRATION',
  'ASSIGN_REASSIGN',
  'SELECT',
  'SETTINGS',
  'LICENSE_NAME',
  'WEEKLY_GOAL_PERCENTAGE',
  'WEEKLY_ACTIVITY_PERCENTAGE',
);
export type StudentsListField = ValueOf<typeof StudentsListField>;

export const StudyPlanType = stringEnum('MODERATE', 'FREQUENT', 'ACCELERATED');
export type StudyPlanType = ValueOf<typeof StudyPlanType>;

export const StudyPlanGoalFrequency = stringEnum('WEEKLY', 'MONTHLY');
export type StudyPlanGoalFrequency = ValueOf<typeof StudyPlanGoalFrequency>;
