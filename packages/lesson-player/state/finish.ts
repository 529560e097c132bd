import type { ActivitySlide } from '../content/slide';

/** The student's choice when leaving the lesson, as reported to the host app. */
export const FinishLessonAction = {
  NEXT_LESSON: 'next_lesson',
  MORE_LESSONS: 'more_lessons',
  UNIT_INDEX: 'unit_index',
  FINISH: 'finish',
  REFERRAL: 'referral',
} as const;
export type FinishLessonAction = (typeof FinishLessonAction)[keyof typeof FinishLessonAction];

/** The possible buttons next to "More lessons" on the finish slide. */
export const NextLessonButtonType = {
  NEXT_LESSON: 'next_lesson',
  NEXT_UNIT: 'next_unit',
  UNIT_INDEX: 'unit_index',
} as const;
export type NextLessonButtonType = (typeof NextLessonButtonType)[keyof typeof NextLessonButtonType];

/** The lesson's details for the finish slide and the help dialogs. */
export type LessonInfo = {
  id?: number | string;
  title?: string;
  subtitle?: string;
  titleType?: string;
  description?: string;
  nextLessonButtonType?: NextLessonButtonType;
  breadcrumb?: string;
};

export type LessonOptions = {
  /** `slides` and `bookmark` are only read on mount. To play another lesson, change the player's `key`. */
  slides?: ActivitySlide[];
  /** The index of the slide at which the student starts or resumes the lesson. */
  bookmark?: number;
  finishLesson?: (action: FinishLessonAction) => void;
  redirectToReferralPage?: (action: FinishLessonAction) => void;
  lessonInfo?: LessonInfo;
};
