/** What the provider of video lessons tells about its player. */
export const ECNotification = {
  AUTHORIZE_SUCCESS: 'ECAuthorizeSuccess',
  AUTHORIZE_FAILURE: 'ECAuthorizeFailure',
  CLOSED_PLAYER: 'ECClosedPlayer',
} as const;
export type ECNotification = (typeof ECNotification)[keyof typeof ECNotification];

export type VideoLessons = {
  /** Phones play them only in builds that hold the provider's own package. */
  areInBuild: () => boolean;
  /** How the log-in went comes as an event. */
  loginWithJWTToken: (token: string) => Promise<void>;
  /** Resolves once the player shows. */
  startPlayerWithDialogId: (dialogId: number) => Promise<void>;
  isActivityComplete: (dialogId: number) => Promise<boolean>;
  /** The provider's name for a language of the school. */
  getECLanguageToUse: (language?: string) => string | undefined;
  updateAccountLanguage: (language: string) => Promise<void>;
  /** Gives back what ends the listening. */
  addListener: (event: ECNotification, listener: () => void) => () => void;
};

const languages = ['en', 'es', 'pt', 'tr'];

export const getECLanguageToUse = (language?: string) =>
  language && languages.includes(language) ? language : undefined;
