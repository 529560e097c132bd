/** How far a student is with a lesson or practice item, as the course service tells it. */
export const CourseStatusType = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'ACTIVE',
  COMPLETE: 'COMPLETE',
} as const;
export type CourseStatusType = (typeof CourseStatusType)[keyof typeof CourseStatusType];
