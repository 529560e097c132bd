import { useMemo } from 'react';
import Toast from 'react-native-toast-message';
import type { ToastDefaultProps } from './ToastDefault';

type CustomToast = { type: string; props?: object; visibilityTime?: number };

export type ToastMessage = Omit<ToastDefaultProps, 'onClose'> & {
  /** Set to false, the message stays until it is closed or another one comes. */
  autoHide?: boolean;
};

let staysUntilClosed = false;

/** Shows one toast at a time, in the host that is in front. */
export const toast = {
  show: (custom: CustomToast) => {
    staysUntilClosed = false;
    Toast.show(custom);
  },
  hide: () => Toast.hide(),
};

const showToast = ({ autoHide = true, ...props }: ToastMessage) => {
  staysUntilClosed = !autoHide;
  Toast.show({ type: 'message', autoHide, visibilityTime: 5000, props });
};

/** A flow that closes takes along the message that waits for an answer from there. */
export const hideWaitingToast = () => {
  if (staysUntilClosed) Toast.hide();
};

export const useToastMessage = () => useMemo(() => ({ showToast, hideToast: toast.hide }), []);
