import type { ReactNode } from 'react';

export const PlayerViewerType = { ISC: 'ISC', LESSON: 'LESSON' } as const;
export type PlayerViewerType = (typeof PlayerViewerType)[keyof typeof PlayerViewerType];

/** The titles and buttons that the app adds around a lesson. Only the `LESSON` viewer shows them. */
export type LessonNavHeader = {
  title?: string;
  /** The lesson's position in the course, such as "LEVEL 2 > UNIT 3 > LESSON 4". */
  breadcrumbTitle?: string;
  /** Shown at the start of the top bar, or in wide windows before the breadcrumb. */
  left?: ReactNode;
  /** Shown at the end of the top bar. */
  right?: ReactNode;
};
