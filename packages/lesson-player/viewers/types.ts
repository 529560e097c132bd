import type { ReactNode } from 'react';

export const PlayerViewerType = { ISC: 'ISC', LESSON: 'LESSON' } as const;
export type PlayerViewerType = (typeof PlayerViewerType)[keyof typeof PlayerViewerType];

/** What the host puts round a lesson in the LESSON viewer. */
export type LessonNavHeader = {
  title?: string;
  /** Where the lesson sits in the course. */
  breadcrumbTitle?: string;
  /** At the start of the top bar; in wide windows before the breadcrumb. */
  left?: ReactNode;
  /** At its end. */
  right?: ReactNode;
};
