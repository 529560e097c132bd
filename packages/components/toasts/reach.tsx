import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { ToastConfig } from 'react-native-toast-message';

/** What a toast host further up draws, and whether it can draw above this place. */
export const ToastReach = createContext({ config: {} as ToastConfig, isReached: false });

/** Around what lies above the whole page, and so above the toasts of hosts outside. */
export const OutOfToastReach = ({ children }: { children: ReactNode }) => {
  const { config } = useContext(ToastReach);
  const reach = useMemo(() => ({ config, isReached: false }), [config]);
  return <ToastReach value={reach}>{children}</ToastReach>;
};
