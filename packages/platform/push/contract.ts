export type Push = {
  body?: string;
  /** What the school sent along; texts on Android, with a member `aps` on iOS. */
  payload?: Record<string, unknown>;
};

/** Ends what was begun. */
export type Stop = () => void;
