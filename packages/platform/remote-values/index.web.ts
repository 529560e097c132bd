import { askDeviceService } from '../device/service';
import type { RemoteValues } from './contract';

const defaults: Record<string, string> = {};
let active: Record<string, string> = {};
let fetchedAt = -Infinity;
let status = 'no_fetch_yet';

const load = async () => {
  try {
    const values = await askDeviceService<Record<string, string>>('/remote-values');
    fetchedAt = Date.now();
    status = 'success';
    return values;
  } catch (error) {
    status = 'failure';
    throw error;
  }
};

export const remoteValues: RemoteValues = {
  setDefaults: async (values) => {
    for (const [key, value] of Object.entries(values)) defaults[key] = `${value}`;
  },
  fetchAndActivate: async () => {
    active = await load();
  },
  fetch: async (minimumIntervalMs) => {
    // The page's next start fetches anew, so there is nothing to keep.
    if (Date.now() - fetchedAt >= minimumIntervalMs) await load();
  },
  getAll: () => ({ ...defaults, ...active }),
  getLastFetchStatus: () => status,
};
