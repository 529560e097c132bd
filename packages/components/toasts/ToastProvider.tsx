import { showAlert } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';
import { lazyWithPreload } from '@talkvane/utils';
import { useContext, useEffect, useMemo, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ToastConfig, ToastRef } from 'react-native-toast-message';
import { hidePersistentToast, registerToastHost } from './toast';
import { ToastHostContext } from './toast-host-context';

const alertToasts: ToastRef = {
  show: ({ type, props }) => {
    if (type === 'message') showAlert(props.message);
  },
  hide: () => {},
};

/** Shows messages as alerts if `ToastHost` fails to load, for example after a new version was deployed. */
const AlertToastHost = ({ depth }: { depth: number }) => {
  useEffect(() => registerToastHost({ depth, toasts: alertToasts }), [depth]);
  return null;
};

// Loaded after a second in browsers, so that it doesn't delay the first screen. Earlier toasts wait until
// then.
const ToastHost = lazyWithPreload(
  async () => {
    if (isWebPlatform) await new Promise((done) => setTimeout(done, 1000));
    return (await import('./ToastHost')).ToastHost;
  },
  { Failed: AlertToastHost },
);

/** Places toasts below the page's header, so that its Back button stays free. */
const TOP = 72;
/** Places toasts above the tab bar. */
const BOTTOM = 84;

type ToastProviderProps = { config?: ToastConfig; children?: ReactNode };

/**
 * Shows toasts in front of its children. If `config` is missing and an outer `ToastProvider` is visible, the
 * outer one shows them instead.
 */
export const ToastProvider = ({ config, children }: ToastProviderProps) => {
  const outer = useContext(ToastHostContext);
  const insets = useContext(SafeAreaInsetsContext);
  const context = useMemo(
    () => ({ config: { ...outer.config, ...config }, depth: outer.depth + 1, isVisible: true }),
    [outer.config, outer.depth, config],
  );
  const usesOuterHost = outer.isVisible && !config;
  useEffect(() => (usesOuterHost ? hidePersistentToast : undefined), [usesOuterHost]);

  if (usesOuterHost) return children;
  return (
    <ToastHostContext value={context}>
      {children}
      <ToastHost
        config={context.config}
        topOffset={(insets?.top ?? 0) + TOP}
        bottomOffset={(insets?.bottom ?? 0) + BOTTOM}
        depth={context.depth}
      />
    </ToastHostContext>
  );
};
