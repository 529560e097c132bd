import type { AppCheck } from '@react-native-firebase/app-check';
import { loadFirebasePackage } from '../firebase';

const load = () =>
  loadFirebasePackage(
    () =>
      require('@react-native-firebase/app-check') as typeof import('@react-native-firebase/app-check'),
  );

/** Debug tokens are left out of releases, because anybody with one could pass for the genuine app. */
const debugTokens = __DEV__
  ? {
      android: process.env.EXPO_PUBLIC_ANDROID_ATTESTATION_DEBUG_TOKEN,
      apple: process.env.EXPO_PUBLIC_IOS_ATTESTATION_DEBUG_TOKEN,
    }
  : {};

let instance: AppCheck | undefined;

export const initAppAttestation = () => {
  const loaded = load();
  if (!loaded) return;
  const { android, apple } = debugTokens;
  const provider = new loaded.ReactNativeFirebaseAppCheckProvider({
    android: { provider: android ? 'debug' : 'playIntegrity', debugToken: android },
    apple: { provider: apple ? 'debug' : 'appAttestWithDeviceCheckFallback', debugToken: apple },
  });
  instance = loaded.initializeAppCheck(undefined, { provider, isTokenAutoRefreshEnabled: true });
};

/** Returns a new token that proves that the app is genuine. Empty in builds without Firebase. */
export const getAttestationToken = async () => {
  const loaded = load();
  return loaded && instance ? (await loaded.getToken(instance, true)).token : '';
};
