/** The events of the video lessons' provider. */
export const ECNotification = {
  AUTHORIZE_SUCCESS: 'ECAuthorizeSuccess',
  AUTHORIZE_FAILURE: 'ECAuthorizeFailure',
  CLOSED_PLAYER: 'ECClosedPlayer',
} as const;
export type ECNotification = (typeof ECNotification)[keyof typeof ECNotification];

export type VideoLessons = {
  /** Whether this build can play video lessons. On phones, this needs the provider's package. */
  areInBuild: () => boolean;
  /** Logs the student in. The result arrives as an event. */
  loginWithJWTToken: (token: string) => Promise<void>;
  /** Resolves once the player is visible. */
  startPlayerWithDialogId: (dialogId: number) => Promise<void>;
  isActivityComplete: (dialogId: number) => Promise<boolean>;
  /** The language for the provider's player, or `undefined` if the provider doesn't support it. */
  getECLanguageToUse: (language?: string) => string | undefined;
  updateAccountLanguage: (language: string) => Promise<void>;
  addListener: (event: ECNotification, listener: () => void) => () => void;
};

const languages = ['en', 'es', 'pt', 'tr'];

export const getECLanguageToUse = (language?: string) =>
  language && languages.includes(language) ? language : undefined;
