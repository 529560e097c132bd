import { useContext, useEffect, useMemo, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import Toast, { type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';
import { hideWaitingToast } from './toast';
import { ToastReach } from './reach';
import { ToastDefault, type ToastDefaultProps } from './ToastDefault';

const messages: ToastConfig = {
  message: ({ props, hide }: ToastConfigParams<ToastDefaultProps>) => (
    <ToastDefault {...props} onClose={hide} />
  ),
};

/** A hidden toast would still be read out and take the keyboard's focus. */
const onlyWhileVisible = (config: ToastConfig): ToastConfig =>
  Object.fromEntries(
    Object.entries(config).map(([type, draw]) => [
      type,
      (toast) => (toast.isVisible ? draw(toast) : null),
    ]),
  );

type ToastProviderProps = { config?: ToastConfig; children?: ReactNode };

/**
 * Shows toasts above what it holds. Inside another host it leaves the drawing to that one, which
 * covers the whole screen, unless a modal stands between them.
 */
export const ToastProvider = ({ config, children }: ToastProviderProps) => {
  const outer = useContext(ToastReach);
  const insets = useContext(SafeAreaInsetsContext);
  const reach = useMemo(
    () => ({ config: { ...messages, ...outer.config, ...config }, isReached: true }),
    [outer.config, config],
  );
  const drawn = useMemo(() => onlyWhileVisible(reach.config), [reach]);
  const isCovered = outer.isReached && !config;
  useEffect(() => (isCovered ? hideWaitingToast : undefined), [isCovered]);

  if (isCovered) return children;
  return (
    <ToastReach value={reach}>
      {children}
      <Toast type="message" config={drawn} topOffset={(insets?.top ?? 0) + 16} />
    </ToastReach>
  );
};
