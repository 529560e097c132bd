import { LFALevelType } from './courses';

/** The private lesson to which students bring a topic of their own. */
export const FREE_FORM_LESSON_UUID = 'pc_free_form_lesson';

/**
 * The level that is stored for a student's choice of how to begin. LEVEL_TEST has none, because the placement
 * test determines the level.
 */
export const LFA_LEVEL_MAP: Readonly<Partial<Record<LFALevelType, number>>> = {
  [LFALevelType.BEGINNER]: 1,
};

/** In milliseconds, despite its name. This close to a booked tour, students can't book another one. */
export const FIVE_MINUTES_IN_SECONDS = 5 * 60 * 1000;
