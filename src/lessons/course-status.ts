/** A student's status in a lesson or practice item. The values are those of the course service. */
export const CourseStatusType = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'ACTIVE',
  COMPLETE: 'COMPLETE',
} as const;
export type CourseStatusType = (typeof CourseStatusType)[keyof typeof CourseStatusType];
