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
  /** One of `NotificationTypeName`, or one that this app doesn't know yet. */
  type: string;
  title: string;
  /** HTML. */
  notification: string;
  createdDate: ServiceDate;
  readDate?: ServiceDate | null;
  deleteFlag: boolean;

  // What only some types carry.
  /** The level of a test in its middle. */
  levelId?: number | string;
  feedbackResponseId?: number;
  /** The class that the student is asked about. */
  liveSessionId?: number;
  /** What was earned; the badges' uuids are joined by commas. */
  points?: number;
  badges?: string;
  /** The class that can be joined. */
  liveClassScheduleId?: number;
  courseThumbnail?: string;
  classTitle?: string;
  courseDescription?: string;
  /** The key of the screen's title. */
  nlsTitle?: string;
};

export type NotificationPage = {
  currentPage: number;
  notifications: UserNotification[];
  pages: number;
  notificationCount: number;
  unreadCount: number;
};

/** The digits of a level's id add up to its number. */
export const getLevelNumFromLevelId = (levelId: number | string) =>
  [...`${levelId}`].reduce((sum, digit) => sum + (Number(digit) || 0), 0);

/** The words of a text that was written for a web page. */
export const removeHTMLTags = (value: unknown) => `${value ?? ''}`.replace(/<[^>]+>/g, '').trim();
