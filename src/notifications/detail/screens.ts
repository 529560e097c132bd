import type { ComponentType } from 'react';
import { LiveClassSurveyScreen } from '../../live-classes/survey/LiveClassSurveyScreen';
import { NotificationTypeName } from '../notification';
import { TeacherFeedbackNotificationScreen } from './TeacherFeedbackNotificationScreen';
import { GamificationNotificationScreen } from './GamificationNotificationScreen';
import { GenericNotificationScreen } from './GenericNotificationScreen';
import { LiveClassDeniedNotificationScreen } from './LiveClassDeniedNotificationScreen';
import { LiveClassReadyScreen } from './LiveClassReadyScreen';
import { MidLevelTestNotificationScreen } from './MidLevelTestNotificationScreen';
import type { NotificationScreenProps } from './screen-props';

const screens = new Map<string | undefined, ComponentType<NotificationScreenProps>>([
  [NotificationTypeName.LIVE_CLASS_DENIED, LiveClassDeniedNotificationScreen],
  [NotificationTypeName.LIVE_CLASS, LiveClassReadyScreen],
  [NotificationTypeName.LIVE_SURVEY, LiveClassSurveyScreen],
  [NotificationTypeName.TEACHER_FEEDBACK, TeacherFeedbackNotificationScreen],
  [NotificationTypeName.MID_LEVEL_TEST, MidLevelTestNotificationScreen],
  [NotificationTypeName.GAMIFICATION, GamificationNotificationScreen],
]);

export const getNotificationScreenWithType = (type?: string) =>
  screens.get(type) ?? GenericNotificationScreen;
