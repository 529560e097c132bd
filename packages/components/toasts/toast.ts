import { useMemo } from 'react';
import type Toast from 'react-native-toast-message';
import type { ToastDefaultProps } from './ToastDefault';

type CustomToast = { type: string; props?: object; visibilityTime?: number; autoHide?: boolean };

export type ToastMessage = Omit<ToastDefaultProps, 'onClose'> & {
  /** Set to false, the message stays until it is closed or another one comes. */
  autoHide?: boolean;
};

/** The first host calls this; what is shown before waits for it. */
export let openToasts: (toasts: typeof Toast) => void;

const opened = new Promise<typeof Toast>((resolve) => {
  openToasts = resolve;
});

let staysUntilClosed = false;

/** Shows one toast at a time, in the host that is in front. */
export const toast = {
  show: (custom: CustomToast) => {
    staysUntilClosed = custom.autoHide === false;
    opened.then((toasts) => toasts.show(custom));
  },
  hide: () => {
    opened.then((toasts) => toasts.hide());
  },
};

const showToast = ({ autoHide = true, ...props }: ToastMessage) =>
  toast.show({ type: 'message', autoHide, visibilityTime: 5000, props });

/** A flow that closes takes along the message that waits for an answer from there. */
export const hideWaitingToast = () => {
  if (staysUntilClosed) toast.hide();
};

export const useToastMessage = () => useMemo(() => ({ showToast, hideToast: toast.hide }), []);
