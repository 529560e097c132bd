import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { AdAttribution, InstallReferrer, LinkListener } from './contract';

export type { InstallReferrer, LinkParameters } from './contract';

/** A build without the provider's key follows no links; the provider would fail at each call. */
const load = () =>
  Constants.expoConfig?.extra?.attribution
    ? (require('react-native-branch') as typeof import('react-native-branch'))
    : undefined;

/** Tells of the links that open the app, the one that led to its install too. */
export const followLinks = (listener: LinkListener): (() => void) =>
  load()?.default.subscribe({
    onOpenStart: listener.onOpenStart,
    onOpenComplete: ({ uri, params, error }) => listener.onOpenComplete({ uri, params, error }),
  }) ?? (() => {});

/** Resolves when the provider has taken the event. */
export const logAttributionEvent = async (name: string, customData: Record<string, string>) => {
  const provider = load();
  if (provider) {
    await new provider.BranchEvent(name, undefined, { alias: name, customData }).logEvent();
  }
};

export const readInstallReferrer = () =>
  new Promise<InstallReferrer>((resolve) => {
    if (Platform.OS !== 'android') return resolve({});
    const { PlayInstallReferrer } =
      require('react-native-play-install-referrer') as typeof import('react-native-play-install-referrer');
    PlayInstallReferrer.getInstallReferrerInfo((info, failure) =>
      resolve(failure ? { failure } : { referrer: info?.installReferrer ?? undefined }),
    );
  });

/** Whether the phone's maker tells which ad led to an install. */
export const hasAdAttribution = Platform.OS === 'ios';

export const readAdAttribution = async (): Promise<AdAttribution | null> => {
  const provider = require('@hexigames/react-native-apple-ads-attribution').default;
  return provider.getAdServicesAttributionData();
};
