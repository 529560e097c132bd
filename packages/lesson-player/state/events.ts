import type { LessonState } from './lesson';

export type SlideChangedEvent = { type: 'slideChanged'; index: number };
export type ActivityCompletionEvent = { type: 'activityComplete'; index: number };
export type LessonCompletionEvent = { type: 'lessonComplete' };
export type LessonEvent = SlideChangedEvent | ActivityCompletionEvent | LessonCompletionEvent;

type Progress = Pick<LessonState, 'currentIndex' | 'completions'>;

/**
 * Compares two states of a lesson, and returns the events that the host app gets for the changes. When a lesson
 * opens, `before` is undefined. The host app then gets an event for the first slide, and another one for the
 * bookmarked slide, if any.
 */
export const eventsBetween = (before: Progress | undefined, now: Progress): LessonEvent[] => {
  const slideChanged = (index: number): LessonEvent => ({ type: 'slideChanged', index });
  if (!before) return [0, now.currentIndex].slice(0, now.currentIndex ? 2 : 1).map(slideChanged);

  const events: LessonEvent[] = [];
  if (now.currentIndex !== before.currentIndex) events.push(slideChanged(now.currentIndex));
  if (now.completions === before.completions) return events;
  now.completions.forEach((isComplete, index) => {
    if (isComplete && !before.completions[index]) events.push({ type: 'activityComplete', index });
  });
  if (now.completions.every(Boolean)) events.push({ type: 'lessonComplete' });
  return events;
};
