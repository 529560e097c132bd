/** Remote config: values that the school can change without a new version of the app. */
export type RemoteConfig = {
  setDefaults: (values: Record<string, string | boolean>) => void;
  /** Fetches the current values and activates them at once. */
  fetchAndActivate: () => Promise<void>;
  /** Fetches the values for the next start of the app, unless the last fetch is younger than the interval. */
  fetch: (minimumIntervalMs: number) => Promise<void>;
  /** The defaults and the active values, as strings. */
  getAll: () => Record<string, string>;
  getLastFetchStatus: () => string;
};
