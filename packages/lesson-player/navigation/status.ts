/** What a line of the lesson index is to the student. */
export const LessonSlideStatus = {
  /** The first slide that is still to be done. */
  NEXT: 'next',
  COMPLETED: 'completed',
  LOCKED: 'locked',
} as const;
export type LessonSlideStatus = (typeof LessonSlideStatus)[keyof typeof LessonSlideStatus];

export const statusOf = (index: number, completionList: boolean[]): LessonSlideStatus => {
  const next = completionList.indexOf(false);
  if (next < 0 || index < next) return LessonSlideStatus.COMPLETED;
  return index === next ? LessonSlideStatus.NEXT : LessonSlideStatus.LOCKED;
};
