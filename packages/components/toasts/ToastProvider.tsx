import { lazyPart } from '@talkvane/utils';
import { useContext, useEffect, useMemo, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ToastConfig } from 'react-native-toast-message';
import { ToastReach } from './reach';
import { hideWaitingToast } from './toast';

// The first screen doesn't wait for what nobody sees yet.
const ToastHost = lazyPart(() => import('./ToastHost').then((module) => module.ToastHost));

type ToastProviderProps = { config?: ToastConfig; children?: ReactNode };

/**
 * Shows toasts above what it holds. Inside another host it leaves the drawing to that one, which
 * covers the whole screen, unless a modal stands between them.
 */
export const ToastProvider = ({ config, children }: ToastProviderProps) => {
  const outer = useContext(ToastReach);
  const insets = useContext(SafeAreaInsetsContext);
  const reach = useMemo(
    () => ({ config: { ...outer.config, ...config }, depth: outer.depth + 1, isReached: true }),
    [outer.config, outer.depth, config],
  );
  const isCovered = outer.isReached && !config;
  useEffect(() => (isCovered ? hideWaitingToast : undefined), [isCovered]);

  if (isCovered) return children;
  return (
    <ToastReach value={reach}>
      {children}
      <ToastHost config={reach.config} topOffset={(insets?.top ?? 0) + 16} depth={reach.depth} />
    </ToastReach>
  );
};
