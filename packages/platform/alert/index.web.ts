import { getAlertRenderer, type AlertContent } from './alert-renderer';

export { registerAlertRenderer, type AlertContent } from './alert-renderer';

/**
 * Opens the browser's own dialog while the app can't render alerts yet. Later alerts avoid it, because it
 * shows the site's address and blocks the page.
 */
const askBrowser = ({ title, message, no }: AlertContent) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (no) return window.confirm(text);
  window.alert(text);
  return true;
};

let last: Promise<unknown> = Promise.resolve();

/** Opens alerts one after the other, as browsers do. */
const open = (alert: AlertContent) => {
  const renderAlert = getAlertRenderer();
  if (!renderAlert) return Promise.resolve(askBrowser(alert));
  const answer = last.then(() => renderAlert(alert));
  last = answer;
  return answer;
};

export const showAlert = (title: string, message?: string) => void open({ title, message });

/** Asks a yes-or-no question. Closing the dialog counts as a no. */
export const confirmInAlert = (question: Required<AlertContent>) => open(question);
