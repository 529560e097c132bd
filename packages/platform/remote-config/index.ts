import { loadFirebasePackage } from '../firebase';
import type { RemoteConfig } from './contract';

const load = () =>
  loadFirebasePackage(() => {
    const provider =
      require('@react-native-firebase/remote-config') as typeof import('@react-native-firebase/remote-config');
    return { provider, instance: provider.getRemoteConfig() };
  });

let defaults: Record<string, string | boolean> = {};

export const remoteConfig: RemoteConfig = {
  setDefaults: (values) => {
    defaults = values;
    const loaded = load();
    if (loaded) loaded.instance.defaultConfig = values;
  },
  fetchAndActivate: async () => {
    const loaded = load();
    await loaded?.provider.fetchAndActivate(loaded.instance);
  },
  fetch: async (minimumFetchIntervalMillis) => {
    const loaded = load();
    if (!loaded) return;
    loaded.instance.settings = { ...loaded.instance.settings, minimumFetchIntervalMillis };
    await loaded.provider.fetchConfig(loaded.instance);
  },
  getAll: () => {
    const loaded = load();
    const values = loaded ? loaded.provider.getAll(loaded.instance) : {};
    return Object.fromEntries([
      ...Object.entries(defaults).map(([key, value]) => [key, `${value}`]),
      ...Object.entries(values).map(([key, value]) => [key, value.asString()]),
    ]);
  },
  getLastFetchStatus: () => load()?.instance.lastFetchStatus ?? 'no_fetch_yet',
};
