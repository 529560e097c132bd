import { requireNativeModule } from 'expo';
import { NativeModules, Platform } from 'react-native';
import { hasFirebase } from '../firebase';
import { fetchInTime } from '../patient-fetch';
import { loadProvider } from '../provider';
import type { AdAttribution, InstallReferrer, LinkListener } from './contract';

export type { InstallReferrer, LinkParameters } from './contract';

const load = () =>
  loadProvider(
    !!NativeModules.RNBranch,
    'follows no links of the attribution provider',
    () => require('react-native-branch') as typeof import('react-native-branch'),
  );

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

/** Whether the ad behind an install can be known. The school names its ads to attested apps only. */
export const hasAdAttribution = Platform.OS === 'ios' && hasFirebase;

/** Apple knows a new token after some seconds. */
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
    const answer = await fetchInTime('https://api-adservices.apple.com/api/v1/', question);
    if (answer.ok) return answer.json();
    if (![404, 500].includes(answer.status) || tries === TRIES) {
      throw new Error(`Apple answered ${answer.status}`);
    }
    await new Promise((resolve) => setTimeout(resolve, TOKEN_SETTLES_MS));
  }
};
