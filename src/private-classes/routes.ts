export const PrivateClassRoute = {
  /** The home screen, which belongs to the home tab's stack. */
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
