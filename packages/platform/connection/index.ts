import { addNetworkStateListener } from 'expo-network';

/** Tells when the device loses its connection and when it has one again. */
export const watchConnection = (onChange: (isOnline: boolean) => void) => {
  const subscription = addNetworkStateListener(({ isConnected }) => onChange(!!isConnected));
  return () => subscription.remove();
};

/** Phones bring their code along. */
export const mayFetchAhead = () => false;
