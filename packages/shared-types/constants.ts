import { LFALevelType } from './courses';

/** The private lesson to which students bring a topic of their own. */
export const FREE_FORM_LESSON_UUID = 'pc_free_form_lesson';

/**
 * The start level for each choice at the sign-up. LEVEL_TEST is missing, because the placement test
 * determines the level.
 */
export const LFA_LEVEL_MAP: Readonly<Partial<Record<LFALevelType, number>>> = {
  [LFALevelType.BEGINNER]: 1,
};

/**
 * In milliseconds, despite its name. Students can't book another platform tour within five minutes of a
 * booked one.
 */
export const FIVE_MINUTES_IN_SECONDS = 5 * 60 * 1000;
