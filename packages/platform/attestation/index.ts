import type { AppCheck } from '@react-native-firebase/app-check';
import { withFirebase } from '../firebase';

const load = () =>
  withFirebase(
    () =>
      require('@react-native-firebase/app-check') as typeof import('@react-native-firebase/app-check'),
  );

/** Whoever holds a debug token passes for a genuine app, so no release carries one. */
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

/** A fresh proof that a genuine app asks; empty in builds without the provider. */
export const getAttestationToken = async () => {
  const loaded = load();
  return loaded && instance ? (await loaded.getToken(instance, true)).token : '';
};
