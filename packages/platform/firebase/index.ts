import { NativeModules } from 'react-native';
import { loadProvider } from '../provider';

/** Whether this build holds the phones' provider of events, remote values and attestation. */
export const hasFirebase = !!NativeModules.NativeRNFBTurboApp;

/** Loads a package of that provider. */
export const withFirebase = <T>(load: () => T) =>
  loadProvider(hasFirebase, 'sends no events and has built-in remote values only', load);
