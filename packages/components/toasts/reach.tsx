import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { ToastConfig } from 'react-native-toast-message';

/** What the toast hosts further up draw, how many they are, and whether they can draw above this. */
export const ToastReach = createContext({
  config: {} as ToastConfig,
  depth: 0,
  isReached: false,
});

/** Around what lies above the whole page, and so above the toasts of hosts outside. */
export const OutOfToastReach = ({ children }: { children: ReactNode }) => {
  const { config, depth } = useContext(ToastReach);
  const reach = useMemo(() => ({ config, depth, isReached: false }), [config, depth]);
  return <ToastReach value={reach}>{children}</ToastReach>;
};
