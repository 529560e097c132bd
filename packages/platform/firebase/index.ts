import { NativeModules } from 'react-native';
import { loadProvider } from '../provider';

/** Whether this build includes Firebase, which phones use for analytics, remote config and attestation. */
export const hasFirebase = !!NativeModules.NativeRNFBTurboApp;

/** Loads a Firebase package. Returns `undefined` in builds without Firebase. */
export const loadFirebasePackage = <T>(load: () => T) =>
  loadProvider(hasFirebase, 'sends no events and has built-in remote values only', load);
