import type { ReactNode } from 'react';

type ErrorReportsOptions = {
  /** The app's id, version and build, such as "com.example.app@1.2.3+45". */
  release: string;
  /** Exceptions whose message contains this text aren't reported. */
  ignoredMessage: string;
  /** The share of navigations that are traced, from 0 to 1. */
  traceSampleRate: number;
};

export type ReportedUser = { id: string; email?: string };

export type ErrorReports = {
  start: (options: ErrorReportsOptions) => void;
  setTag: (name: string, value: string) => void;
  setUser: (user: ReportedUser | null) => void;
  setContext: (name: string, context: Record<string, unknown> | null) => void;
  /** Starts to trace navigation. Call it with the navigation container's ref once the container is ready. */
  registerNavigationContainer: (container: object) => void;
  /** Adds a visited screen to the breadcrumbs, by its route's name. */
  addScreen: (name: string) => void;
  /** Renders its children, and adds the student's touches to the breadcrumbs of error reports. */
  TouchBoundary: (props: { children: ReactNode }) => ReactNode;
};
