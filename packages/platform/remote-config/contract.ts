/** Remote config: values that the school can change without a new version of the app. */
export type RemoteConfig = {
  setDefaults: (values: Record<string, string | boolean>) => void;
  /** Fetches the current values and activates them at once. */
  fetchAndActivate: () => Promise<void>;
  /** Fetches the values for the next app start, unless the last fetch is more recent than the interval. */
  fetch: (minimumIntervalMs: number) => Promise<void>;
  /** Returns all active values as strings, with the defaults for missing ones. */
  getAll: () => Record<string, string>;
  getLastFetchStatus: () => string;
};
