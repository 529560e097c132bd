import { NoTabError, reportError } from '@talkvane/platform';
import i18n from 'i18next';
import { useMemo } from 'react';
import type { ToastRef, ToastShowParams } from 'react-native-toast-message';
import type { ToastDefaultProps } from './ToastDefault';

export type ToastMessage = Omit<ToastDefaultProps, 'onClose'> & {
  /** Set to false, the message stays until it is closed or another one comes. */
  autoHide?: boolean;
};

type Host = { depth: number; toasts: ToastRef };

let hosts: Host[] = [];

/** A toast that was asked for before there was a host. */
let waiting: ToastShowParams | undefined;

/** The one that was shown last, unless it was hidden since. */
let latest: ToastShowParams | undefined;

/** The deepest host is the one in front: a modal's lies inside the page's. */
export const signIn = (host: Host) => {
  hosts = [...hosts, host].sort((a, b) => a.depth - b.depth);
  // Hosts that are drawn together sign in together, the one in front not always last.
  queueMicrotask(() => waiting && toast.show(waiting));
  return () => {
    hosts = hosts.filter((one) => one !== host);
  };
};

/** Shows one toast at a time, in the host that is in front. */
export const toast = {
  show: (custom: ToastShowParams) => {
    latest = custom;
    const front = hosts.at(-1);
    waiting = front ? undefined : custom;
    front?.toasts.show(custom);
  },
  /** Hides whatever shows, or only what is of the given type. */
  hide: (type = latest?.type) => {
    if (type !== latest?.type) return;
    latest = undefined;
    waiting = undefined;
    hosts.forEach(({ toasts }) => toasts.hide());
  },
};

/** Good news stand at the foot of the page; what failed leaves the button there free to try again. */
const showToast = ({ autoHide = true, ...props }: ToastMessage) =>
  toast.show({
    type: 'message',
    position: props.type === 'success' ? 'bottom' : 'top',
    autoHide,
    visibilityTime: 5000,
    props,
  });

let lastFailure: ToastShowParams | undefined;
let failedAt = 0;

/** What a student pressed didn't work; only of a tab that the browser refused is there more to say. */
export const showFailure = (error?: unknown) => {
  const text = error instanceof NoTabError ? 'vtapp.kit.noTab' : 'errors.unablePerformAction';
  showToast({ message: i18n.t(text), type: 'error' });
  lastFailure = latest;
  failedAt = Date.now();
};

/** For another try that worked; what was pressed before the failure is none. */
export const hideFailure = (pressedAt: number) => {
  if (latest && latest === lastFailure && pressedAt >= failedAt) toast.hide();
};

/** For what should have worked: we hear of it as well. */
export const reportAndShow = (error: unknown) => {
  reportError(error);
  showFailure(error);
};

/** A flow that closes takes along the message that waits for an answer from there. */
export const hideWaitingToast = () => {
  if (latest?.autoHide === false) toast.hide();
};

export const useToastMessage = () => useMemo(() => ({ showToast, hideToast: toast.hide }), []);
