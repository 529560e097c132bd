import { LFALevelType } from './courses';

/** The private-class lesson without a topic of its own. */
export const FREE_FORM_LESSON_UUID = 'pc_free_form_lesson';

/** The level to store for a choice; the placement test finds its own. */
export const LFA_LEVEL_MAP: Readonly<Partial<Record<LFALevelType, number>>> = {
  [LFALevelType.BEGINNER]: 1,
};

/** The window around a platform tour's start. Despite its name it counts milliseconds, as clocks do. */
export const FIVE_MINUTES_IN_SECONDS = 5 * 60 * 1000;
