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
export const followLinks = (listener: LinkListener): (() => void) =>
  load()?.default.subscribe({
    onOpenStart: listener.onOpenStart,
    onOpenComplete: ({ uri, params, error }) => listener.onOpenComplete({ uri, params, error }),
  }) ?? (() => {});

/** Resolves once the provider has accepted the event. */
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
 * Whether the app can find out which ad led to its install. Firebase is needed to prove that the app is
 * genuine, because the school names its ads only to genuine apps.
 */
export const hasAdAttribution = Platform.OS === 'ios' && hasFirebase;

/** The pause between tries, because Apple's server knows a new token only after some seconds. */
const TOKEN_SETTLES_MS = 5000;
const TRIES = 4;

export const readAdAttribution = async (): Promise<AdAttribution> => {
  const apple = requireNativeModule<{ getToken: () => Promise<string> }>('AdAttribution');
  const question = {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain' },
    body: await apple.getToken(),
  };
  for (let tries = 1; ; tries++) {
    const response = await fetchWithTimeout('https://api-adservices.apple.com/api/v1/', question);
    if (response.ok) return response.json();
    if (![404, 500].includes(response.status) || tries === TRIES) {
      throw new Error(`Apple answered ${response.status}`);
    }
    await new Promise((resolve) => setTimeout(resolve, TOKEN_SETTLES_MS));
  }
};
