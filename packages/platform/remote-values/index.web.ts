import { askDeviceService } from '../device/service';
import { storage } from '../storage';
import type { RemoteValues } from './contract';

const KEPT_FETCH = 'REMOTE_VALUES';
/** How long a start makes do with what an earlier one fetched; phones have the same. */
const SERVES_FOR_MS = 12 * 60 * 60 * 1000;

type Fetched = { values: Record<string, string>; at: number };

const readKept = (): Fetched => {
  const none = { values: {}, at: -Infinity };
  try {
    return { ...none, ...JSON.parse(storage.peek(KEPT_FETCH) ?? '') };
  } catch {
    return none;
  }
};

const defaults: Record<string, string> = {};
let fetched = readKept();
let active: Record<string, string> = {};
let status = fetched.at > 0 ? 'success' : 'no_fetch_yet';

const load = async (minimumIntervalMs: number) => {
  // What a clock fetched that was ahead isn't new.
  if (Math.abs(Date.now() - fetched.at) < minimumIntervalMs) return;
  try {
    const values = await askDeviceService<Record<string, string>>('/remote-values');
    fetched = { values, at: Date.now() };
    status = 'success';
  } catch (error) {
    status = 'failure';
    throw error;
  }
  // Where browsers keep nothing, the next start fetches anew.
  storage.setItem(KEPT_FETCH, JSON.stringify(fetched)).catch(() => {});
};

export const remoteValues: RemoteValues = {
  setDefaults: (values) => {
    for (const [key, value] of Object.entries(values)) defaults[key] = `${value}`;
  },
  fetchAndActivate: async () => {
    // Whoever emptied the device begins anew.
    fetched = readKept();
    await load(SERVES_FOR_MS);
    active = fetched.values;
  },
  fetch: load,
  getAll: () => ({ ...defaults, ...active }),
  getLastFetchStatus: () => status,
};
