import { addNetworkStateListener } from 'expo-network';

/** Calls back when the device goes offline and when it is online again. */
export const watchConnection = (onChange: (isOnline: boolean) => void) => {
  const subscription = addNetworkStateListener(({ isConnected }) => onChange(!!isConnected));
  return () => subscription.remove();
};

/** Always false: phones install all code with the app, so there is nothing to preload. */
export const canPreload = () => false;
