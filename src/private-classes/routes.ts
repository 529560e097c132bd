export const PrivateClassRoute = {
  /** Belongs to the home tab's stack, not to this one. */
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
