import type { ServiceDate } from '@talkvane/utils';

export const NotificationTypeName = {
  GENERIC: 'GenericNotification',
  GENERIC_POPUP: 'GenericPopupNotification',
  LIVE_CLASS: 'LiveClassNotification',
  PAYMENT: 'PaymentNotification',
  LEVEL_COMPLETE: 'LevelComplete',
  UNIT_COMPLETE: 'UnitComplete',
  ACCOUNT_STATUS: 'AccountStatusNotification',
  RTW: 'RequestToWorkNotifications',
  RTT: 'RequestToTeachNotification',
  PLACEMENT_TEST: 'GenericPlacementTestNotification',
  DELINQUENT_ACCOUNT_STATUS: 'DelinquentAccountStatusNotification',
  LIVE_SURVEY: 'LiveClassSurveyNotification',
  GEAR_CHECK: 'GearCheckNotification',
  LIVE_CLASS_DENIED: 'LiveClassDeniedNotification',
  LIVE_CLASS_NEEDS_HELP: 'LiveClassNeedHelpNotification',
  LIVE_CLASS_TEACHER_NOT_IN_CLASSROOM: 'LiveClassTeacherNotInClassroomNotification',
  LIVE_CLASS_REMINDER: 'LiveClassReminderNotification',
  FEATURE_POP_UP: 'FeaturePopUpNotification',
  LEVEL_ZERO: 'LevelZeroNotification',
  TEACHER_FEEDBACK: 'TeacherFeedbackNotification',
  SUGGESTED_ACTIVITIES: 'SuggestedActivitiesNotification',
  PROFILE_COMPLETION: 'ProfileCompletionNotification',
  LIVE_CLASS_TEACHER_REMINDER: 'LiveClassTeacherReminderNotification',
  MID_LEVEL_TEST: 'MidLevelTestNotification',
  GAMIFICATION: 'GamificationNotification',
} as const;

export type UserNotification = {
  id: number;
  /** One of `NotificationTypeName`, or a type that this app version doesn't know. */
  type: string;
  title: string;
  /** The text, as HTML. */
  notification: string;
  createdDate: ServiceDate;
  readDate?: ServiceDate | null;
  deleteFlag: boolean;

  // Fields that only some types have:
  /** The level that a mid-level test belongs to. */
  levelId?: number | string;
  feedbackResponseId?: number;
  /** The class that a survey is about. */
  liveSessionId?: number;
  /** The award. `badges` is a comma-separated list of uuids. */
  points?: number;
  badges?: string;
  /** The class that the student can join. */
  liveClassScheduleId?: number;
  courseThumbnail?: string;
  classTitle?: string;
  courseDescription?: string;
  /** The translation key of the screen's title. */
  nlsTitle?: string;
};

export type NotificationPage = {
  currentPage: number;
  notifications: UserNotification[];
  pages: number;
  notificationCount: number;
  unreadCount: number;
};

/** A level's number is the sum of the digits of its id. */
export const getLevelNumFromLevelId = (levelId: number | string) =>
  [...`${levelId}`].reduce((sum, digit) => sum + (Number(digit) || 0), 0);

export const removeHTMLTags = (value: unknown) => `${value ?? ''}`.replace(/<[^>]+>/g, '').trim();
