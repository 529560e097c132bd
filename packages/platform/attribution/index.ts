import { requireNativeModule } from 'expo';
import { NativeModules, Platform } from 'react-native';
import { fetchWithTimeout } from '../fetch-with-timeout';
import { hasFirebase } from '../firebase';
import { loadProvider } from '../provider';
import type { AdAttribution, InstallReferrer, LinkListener } from './contract';

export type { InstallReferrer, LinkParameters } from './contract';

const load = () =>
  loadProvider(
    !!NativeModules.RNBranch,
    'follows no links of the attribution provider',
    () => require('react-native-branch') as typeof import('react-native-branch'),
  );

/** Notifies the listener of each link that opens the app, including the one that led to its install. */
export const subscribeToLinks = (listener: LinkListener): (() => void) =>
  load()?.default.subscribe({
    onOpenStart: listener.onOpenStart,
    onOpenComplete: ({ uri, params, error }) => listener.onOpenComplete({ uri, params, error }),
  }) ?? (() => {});

/** Resolves once the attribution provider has accepted the event. */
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

/**
 * Whether the app can find out which ad led to its install. This only works on iOS. It also needs Firebase,
 * which proves to the school that the app is genuine.
 */
export const hasAdAttribution = Platform.OS === 'ios' && hasFirebase;

/** The pause between retries. Apple's server only knows a token some seconds after its creation. */
const RETRY_DELAY_MS = 5000;
const MAX_TRIES = 4;

export const readAdAttribution = async (): Promise<AdAttribution> => {
  const nativeModule = requireNativeModule<{ getToken: () => Promise<string> }>('AdAttribution');
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain' },
    body: await nativeModule.getToken(),
  };
  for (let tries = 1; ; tries++) {
    const response = await fetchWithTimeout('https://api-adservices.apple.com/api/v1/', request);
    if (response.ok) return response.json();
    if (![404, 500].includes(response.status) || tries === MAX_TRIES) {
      throw new Error(`Apple responded with status code ${response.status}`);
    }
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
  }
};
