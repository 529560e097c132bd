import { stringEnum, type ValueOf } from './string-enum';

/** The channels of the in-app event bus. */
export const EventNames = { GENERAL: 'general', TRACKING: 'tracking' } as const;
export type EventNames = ValueOf<typeof EventNames>;

export const BilingualEvent = stringEnum('TEACHER_TYPE', 'BILINGUAL_FALLBACK');
export type BilingualEvent = ValueOf<typeof BilingualEvent>;

export const LCOboardingEventType = {
  LC_ONBOARDING_FINISHED: 'LC_onboarding_finished',
  LC_ONBOARDING_TRACKING_EVENT: 'LC_onboarding_tracking_event',
} as const;
export type LCOboardingEventType = ValueOf<typeof LCOboardingEventType>;

export const LCOnboardingTrackEvent = {
  LC_ONBOARDING_START: 'LC_onboarding_start',
  LC_ONBOARDING_STEP1_SAVE: 'LC_onboarding_step1_save',
  LC_ONBOARDING_STEP2_CONTINUE: 'LC_onboarding_step2_continue',
  LC_ONBOARDING_STEP3_FINISH: 'LC_onboarding_step3_finish',
  LC_CHANGE_TYPE_OF_TEACHER_CLICK: 'LC_change_type_of_teacher_click',
  LC_CHANGE_TYPE_OF_TEACHER_NATIVE: 'LC_change_type_of_teacher_native',
  LC_CHANGE_TYPE_OF_TEACHER_BILINGUAL: 'LC_change_type_of_teacher_bilingual',
  LC_CHANGE_TYPE_OF_TEACHER_X: 'LC_change_type_of_teacher_x',
} as const;
export type LCOnboardingTrackEvent = ValueOf<typeof LCOnboardingTrackEvent>;

export const LFATrackEvents = {
  LFA_SIGNUP_PHONE_SUBMISSION: 'LFAV2_signup_phone_submission',
  LFA_SIGNUP_ACCOUNT_SUBMISSION: 'LFAV2_signup_account_submission',
  LFA_SIGNUP_PHONE_ACTIVE_LICENCE: 'LFAV2_signup_phone_active_license',
  LFA_SIGNUP_ACCOUNT_ACTIVE_LICENSE: 'LFAV2_signup_account_active_license',
  LFA_SIGNUP_WELCOME_START: 'LFAV2_signup_welcome_start',
  LFA_SIGNUP_PERSONAL_INFO: 'LFAV2_signup_personal_info_submission',
  LFA_SIGNUP_PHONE_VALIDATION_SUCCESSFUL: 'LFAV2_signup_phone_validation_successful',
  LFA_SIGNUP_PHONE_VALIDATION_UNSUCCESSFUL: 'LFAV2_signup_phone_validation_unsuccessful',
  LFA_SIGNUP_PHONE_VALIDATION_SENDCODE: 'LFAV2_signup_phone_validation_sendcode',
  LFA_LC_ONBOARDING_START: 'LFAV2_LC_onboarding_start',
  LFA_LC_ONBOARDING_STEP1_SAVE: 'LFAV2_LC_onboarding_step1_save',
  LFA_LEVEL_PLACED_IN_LEVEL_1: 'LFAV2_level_placed_in_level_1',
  LFA_LEVEL_PLACEMENT_TEST: 'LFAV2_level_placement_test',
} as const;
export type LFATrackEvents = ValueOf<typeof LFATrackEvents>;

export const StudyPlanEvents = {
  STUDY_PLAN_SAVED: 'study_plan_saved',
  STUDY_PLAN_CONTINUE: 'study_plan_continue',
  STUDY_PLAN_BACK: 'study_plan_back',
} as const;
export type StudyPlanEvents = ValueOf<typeof StudyPlanEvents>;

export const TrackEventTypes = {
  SOCIAL_SHARING_START_PROGRESS: 'social_sharing_start_progress',
  SOCIAL_SHARING_FACEBOOK_CLICK: 'social_sharing_facebook_click',
  SOCIAL_SHARING_TWITTER_CLICK: 'social_sharing_twitter_click',
  SOCIAL_SHARING_LINKEDIN_CLICK: 'social_sharing_linkedin_click',
  SOCIAL_SHARING_LINK_CLICK: 'social_sharing_link_click',
  SOCIAL_SHARING_WHATSAPP_CLICK: 'social_sharing_whatsapp_click',
} as const;
export type TrackEventTypes = ValueOf<typeof TrackEventTypes>;

export const SocialSharingType = {
  URL: 'url',
  TWITTER: 'twitter',
  FACEBOOK: 'facebook',
  LINKEDIN: 'linkedin',
  WHATSAPP: 'whatsapp',
} as const;
export type SocialSharingType = ValueOf<typeof SocialSharingType>;

export const eventsToEmit: Readonly<Record<SocialSharingType, TrackEventTypes>> = {
  [SocialSharingType.FACEBOOK]: TrackEventTypes.SOCIAL_SHARING_FACEBOOK_CLICK,
  [SocialSharingType.TWITTER]: TrackEventTypes.SOCIAL_SHARING_TWITTER_CLICK,
  [SocialSharingType.LINKEDIN]: TrackEventTypes.SOCIAL_SHARING_LINKEDIN_CLICK,
  [SocialSharingType.URL]: TrackEventTypes.SOCIAL_SHARING_LINK_CLICK,
  [SocialSharingType.WHATSAPP]: TrackEventTypes.SOCIAL_SHARING_WHATSAPP_CLICK,
};

/** The message by which an embedded page reports its height to its parent page. */
export const IFrameSizeEventType = { HEIGHT: 'Height' } as const;
export type IFrameSizeEventType = ValueOf<typeof IFrameSizeEventType>;
