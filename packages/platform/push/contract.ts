export type Push = {
  body?: string;
  /** The data that the school sent with the push: strings on Android, with an additional `aps` on iOS. */
  payload?: Record<string, unknown>;
};

export type Unsubscribe = () => void;
