import { showAlert } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';
import { lazyPart } from '@talkvane/utils';
import { useContext, useEffect, useMemo, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ToastConfig, ToastRef } from 'react-native-toast-message';
import { ToastReach } from './reach';
import { hideWaitingToast, signIn } from './toast';

const inAlerts: ToastRef = {
  show: ({ type, props }) => {
    if (type === 'message') showAlert(props.message);
  },
  hide: () => {},
};

/** A newer version of the app may have taken the place of the host's code: messages do without. */
const PlainHost = ({ depth }: { depth: number }) => {
  useEffect(() => signIn({ depth, toasts: inAlerts }), [depth]);
  return null;
};

// A browser's first screen comes before what nobody sees yet; a toast asked for by then waits.
const ToastHost = lazyPart(
  async () => {
    if (isWebPlatform) await new Promise((done) => setTimeout(done, 1000));
    return (await import('./ToastHost')).ToastHost;
  },
  { Failed: PlainHost },
);

/** Below a page's title row, whose way back stays free. */
const TOP = 72;
/** Above the tabs. */
const BOTTOM = 84;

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
      <ToastHost
        config={reach.config}
        topOffset={(insets?.top ?? 0) + TOP}
        bottomOffset={(insets?.bottom ?? 0) + BOTTOM}
        depth={reach.depth}
      />
    </ToastReach>
  );
};
