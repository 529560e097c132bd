import { PopupBlockedError, reportError } from '@talkvane/platform';
import i18n from 'i18next';
import { useMemo } from 'react';
import type { ToastRef, ToastShowParams } from 'react-native-toast-message';
import type { ToastDefaultProps } from './ToastDefault';

export type ToastMessage = Omit<ToastDefaultProps, 'onClose'> & {
  /** If false, the message stays until it is closed or replaced. */
  autoHide?: boolean;
};

type Host = { depth: number; toasts: ToastRef };

let hosts: Host[] = [];

/** A toast that was requested before a host was mounted. */
let pendingToast: ToastShowParams | undefined;

/** The toast that was shown last, unless it was hidden since. */
let currentToast: ToastShowParams | undefined;

/**
 * Registers a toast host. The most deeply nested host shows the toasts, because it belongs to the front
 * modal.
 */
export const registerToastHost = (host: Host) => {
  hosts = [...hosts, host].sort((a, b) => a.depth - b.depth);
  // Waits until all hosts that mount at the same time have registered. Only then is the front one known.
  queueMicrotask(() => pendingToast && toast.show(pendingToast));
  return () => {
    hosts = hosts.filter((one) => one !== host);
  };
};

/** Shows one toast at a time, in the front modal if one is open. */
export const toast = {
  show: (params: ToastShowParams) => {
    currentToast = params;
    const frontHost = hosts.at(-1);
    pendingToast = frontHost ? undefined : params;
    frontHost?.toasts.show(params);
  },
  /** Hides the current toast. With `type`, only hides a toast of this type. */
  hide: (type = currentToast?.type) => {
    if (type !== currentToast?.type) return;
    currentToast = undefined;
    pendingToast = undefined;
    hosts.forEach(({ toasts }) => toasts.hide());
  },
};

/**
 * Shows success messages at the bottom, and errors at the top, where they don't cover the button for another
 * try.
 */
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

/** Shows a general error message after an action has failed. Only a blocked pop-up has its own message. */
export const showErrorToast = (error?: unknown) => {
  const text =
    error instanceof PopupBlockedError ? 'vtapp.kit.noTab' : 'errors.unablePerformAction';
  showToast({ message: i18n.t(text), type: 'error' });
  lastFailure = currentToast;
  failedAt = Date.now();
};

/** Hides the error toast after a successful retry. An action that began before the failure isn't a retry. */
export const hideErrorToast = (submittedAt: number) => {
  if (currentToast && currentToast === lastFailure && submittedAt >= failedAt) toast.hide();
};

/** Shows the error toast and reports the error. Use it for failures that we should fix. */
export const reportAndShowError = (error: unknown) => {
  reportError(error);
  showErrorToast(error);
};

/**
 * Hides a toast that doesn't hide automatically. Called when the student leaves the pages that showed the
 * toast.
 */
export const hidePersistentToast = () => {
  if (currentToast?.autoHide === false) toast.hide();
};

export const useToastMessage = () => useMemo(() => ({ showToast, hideToast: toast.hide }), []);
