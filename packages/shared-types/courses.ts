import { stringEnum, type ValueOf } from './string-enum';

export const ActivityType = stringEnum(
  'LIVE_CLASS',
  'PRIVATE_CLASS',
  'PRACTICE',
  'LESSON',
  'UNIT',
  'LEVEL',
  'ACTIVE_HOURS',
  'GROUP_CLASS',
  'STUDY_PLAN_FREQUENT',
  'STUDY_PLAN_ACCELERATED',
  'STUDY_PLAN_MODERATE',
);
export type ActivityType = ValueOf<typeof ActivityType>;

export const CourseStatus = stringEnum('COURSES_IN_PROGRESS', 'COURSES_COMPLETED');
export type CourseStatus = ValueOf<typeof CourseStatus>;

export const CourseType = stringEnum(
  'LIVE_CLASS',
  'PRIVATE_CLASS',
  'PRACTICE',
  'LESSON',
  'UNIT_ASSESSMENT',
  'LEVEL_ASSESSMENT',
  'NEWS',
  'LEVEL_ZERO',
  'IDIOMS',
);
export type CourseType = ValueOf<typeof CourseType>;

/** The option of a selector that stands for all course types. */
export const COURSE_TYPE_ALL_TYPES = 'ALL_TYPES';

export const DayOfWeek = stringEnum(
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
  'SUNDAY',
);
export type DayOfWeek = ValueOf<typeof DayOfWeek>;

export const Features = stringEnum('VT_STUDY_PLAN');
export type Features = ValueOf<typeof Features>;

export const LevelTestType = stringEnum('END_OF_LEVEL', 'MID_LEVEL');
export type LevelTestType = ValueOf<typeof LevelTestType>;

export const LevelTestStatus = stringEnum('PASSED', 'FAILED');
export type LevelTestStatus = ValueOf<typeof LevelTestStatus>;

/** The eight levels in the order in which students take them. */
export const LevelUuid = {
  ONE: 'level.1.uuid',
  TWO: 'level.2.uuid',
  THREE: 'level.3.uuid',
  FOUR: 'level.4.uuid',
  FIVE: 'level.5.uuid',
  SIX: 'level.6.uuid',
  SEVEN: 'level.7.uuid',
  EIGHT: 'level.8.uuid',
} as const;
export type LevelUuid = ValueOf<typeof LevelUuid>;

/** How a student with free access begins: at the first level, or with the placement test. */
export const LFALevelType = stringEnum('BEGINNER', 'LEVEL_TEST');
export type LFALevelType = ValueOf<typeof LFALevelType>;

export const QuorvikActivityType = stringEnum(
  'COURSES_COMPLETED',
  'LIVE_CLASSES_ATTENDED',
  'LESSONS_COMPLETED',
  'ACTIVE_HOURS',
);
export type QuorvikActivityType = ValueOf<typeof QuorvikActivityType>;

/** The number of private classes in a plan. */
export const PrivateClassesStatus = {
  ZERO: '0',
  ONE: '1',
  TWO: '2',
  FOUR: '4',
  EIGHT: '8',
  TEN: '10',
  UNLIMITED: 'Unlimited',
} as const;
export type PrivateClassesStatus = ValueOf<typeof PrivateClassesStatus>;

export const ClassUpsellSignupEnum = stringEnum('GROUP', 'PRIVATE');
export type ClassUpsellSignupEnum = ValueOf<typeof ClassUpsellSignupEnum>;
