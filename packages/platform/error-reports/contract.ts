import type { ReactNode } from 'react';

type ErrorReportsOptions = {
  /** The app, its version and its build. */
  release: string;
  /** Exceptions whose message contains this text are nobody's concern. */
  ignoredMessage: string;
  /** The share of runs whose navigation is traced. */
  traceSampleRate: number;
};

export type ReportedUser = { id: string; email?: string };

export type ErrorReports = {
  start: (options: ErrorReportsOptions) => void;
  setTag: (name: string, value: string) => void;
  setUser: (user: ReportedUser | null) => void;
  setContext: (name: string, context: Record<string, unknown> | null) => void;
  /** Takes the handle of the navigation container once it is ready. */
  registerNavigationContainer: (container: object) => void;
  /** Adds a screen that the student has come to, by its route's name, to the trail. */
  addScreen: (name: string) => void;
  /** What students touch inside goes into later reports as a trail. */
  TouchBoundary: (props: { children: ReactNode }) => ReactNode;
};
