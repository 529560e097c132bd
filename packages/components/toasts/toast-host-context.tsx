import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { ToastConfig } from 'react-native-toast-message';

/** The outer toast hosts: their toast types, their number, and whether their toasts are visible here. */
export const ToastHostContext = createContext({
  config: {} as ToastConfig,
  depth: 0,
  isVisible: false,
});

/** Wraps the content of a modal, which covers the toasts of outer hosts. */
export const ToastBoundary = ({ children }: { children: ReactNode }) => {
  const { config, depth } = useContext(ToastHostContext);
  const context = useMemo(() => ({ config, depth, isVisible: false }), [config, depth]);
  return <ToastHostContext value={context}>{children}</ToastHostContext>;
};
