/** The service of values that the school changes without a new app. */
export type RemoteValues = {
  setDefaults: (values: Record<string, string | boolean>) => void;
  /** Fetches the current values and uses them from now on. */
  fetchAndActivate: () => Promise<void>;
  /** Fetches for the next start, unless the last fetch is younger than the interval. */
  fetch: (minimumIntervalMs: number) => Promise<void>;
  /** Defaults and active values, as texts. */
  getAll: () => Record<string, string>;
  getLastFetchStatus: () => string;
};
