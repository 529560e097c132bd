import { getAlertRenderer, type AlertContent } from './alert-renderer';

export { registerAlertRenderer, type AlertContent } from './alert-renderer';

/**
 * Shows the browser's own dialog, which blocks the page and contains the site's URL. So it is only used until
 * the app can render alerts itself.
 */
const showBrowserDialog = ({ title, message, no }: AlertContent) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (no) return window.confirm(text);
  window.alert(text);
  return true;
};

let lastAlert: Promise<unknown> = Promise.resolve();

/** Opens alerts one after the other, as browsers do. */
const open = (alert: AlertContent) => {
  const renderAlert = getAlertRenderer();
  if (!renderAlert) return Promise.resolve(showBrowserDialog(alert));
  const result = lastAlert.then(() => renderAlert(alert));
  lastAlert = result;
  return result;
};

export const showAlert = (title: string, message?: string) => void open({ title, message });

/** Asks a yes-or-no question. Closing the dialog counts as a no. */
export const confirmInAlert = (question: Required<AlertContent>) => open(question);
