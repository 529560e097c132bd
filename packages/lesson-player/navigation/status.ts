/** The status of a slide in the lesson index. */
export const LessonSlideStatus = {
  /** The first incomplete slide. */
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
