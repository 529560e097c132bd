import Constants from 'expo-constants';

let told = false;

/**
 * Loads a package of the phones' provider of events, remote values and attestation. A build without
 * the provider's settings files gets none; the packages would fail at each call.
 */
export const withFirebase = <T>(load: () => T): T | undefined => {
  if (Constants.expoConfig?.extra?.firebase) return load();
  if (!told) console.info('This build sends no events and has built-in remote values only.');
  told = true;
  return undefined;
};
