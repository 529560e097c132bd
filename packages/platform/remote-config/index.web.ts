import { fetchFromDeviceService } from '../device/service';
import { storage } from '../storage';
import type { RemoteConfig } from './contract';

const STORAGE_KEY = 'REMOTE_VALUES';
/** How long fetched values are reused. The time is the same on phones. */
const MAX_AGE_MS = 12 * 60 * 60 * 1000;

type Fetched = { values: Record<string, string>; at: number };

const readStored = (): Fetched => {
  const none = { values: {}, at: -Infinity };
  try {
    return { ...none, ...JSON.parse(storage.peek(STORAGE_KEY) ?? '') };
  } catch {
    return none;
  }
};

const defaults: Record<string, string> = {};
let fetched = readStored();
let active: Record<string, string> = {};
let status = fetched.at > 0 ? 'success' : 'no_fetch_yet';

const load = async (minimumIntervalMs: number) => {
  // If the device's clock was ahead, `fetched.at` can be far in the future. `Math.abs` lets the app refetch
  // these values.
  if (Math.abs(Date.now() - fetched.at) < minimumIntervalMs) return;
  try {
    const values = await fetchFromDeviceService<Record<string, string>>('/remote-values');
    fetched = { values, at: Date.now() };
    status = 'success';
  } catch (error) {
    status = 'failure';
    throw error;
  }
  // If the browser refuses to store the values, they are fetched again at the next app start.
  storage.setItem(STORAGE_KEY, JSON.stringify(fetched)).catch(() => {});
};

export const remoteConfig: RemoteConfig = {
  setDefaults: (values) => {
    for (const [key, value] of Object.entries(values)) defaults[key] = `${value}`;
  },
  fetchAndActivate: async () => {
    // Reads the storage again, because it may have been cleared since the page loaded.
    fetched = readStored();
    await load(MAX_AGE_MS);
    active = fetched.values;
  },
  fetch: load,
  getAll: () => ({ ...defaults, ...active }),
  getLastFetchStatus: () => status,
};
