import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { ToastConfig } from 'react-native-toast-message';

/**
 * Describes the surrounding toast hosts: their toast types, how many there are, and whether their toasts are
 * visible.
 */
export const ToastHostContext = createContext({
  config: {} as ToastConfig,
  depth: 0,
  isVisible: false,
});

/**
 * Wraps the content of a modal. Modals need their own toast host, because they cover the toasts of the page.
 */
export const ToastBoundary = ({ children }: { children: ReactNode }) => {
  const { config, depth } = useContext(ToastHostContext);
  const context = useMemo(() => ({ config, depth, isVisible: false }), [config, depth]);
  return <ToastHostContext value={context}>{children}</ToastHostContext>;
};
