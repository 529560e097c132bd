import { useEffect, useMemo } from 'react';
import Toast, { type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';
import { openToasts } from './toast';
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

export const ToastHost = ({ config, topOffset }: { config: ToastConfig; topOffset: number }) => {
  const drawn = useMemo(() => onlyWhileVisible({ ...messages, ...config }), [config]);
  useEffect(() => openToasts(Toast), []);
  return <Toast type="message" config={drawn} topOffset={topOffset} />;
};
