export const PrivateClassRoute = {
  /** A route of the home tab, which is no part of this stack. */
  HOME_PAGE: 'Home',
  HOME: 'PrivateClassHome',
  TRACK: 'PrivateClassTrack',
  TUTORIAL: 'PrivateClassTutorial',
  FEEDBACK: 'PrivateClassFeedback',
} as const;

export type PrivateClassesParams = {
  PrivateClassHome: undefined;
  PrivateClassTrack: undefined;
  PrivateClassTutorial: undefined;
  PrivateClassFeedback: { feedbackUUID: string };
};
