import { drawnBy, type DrawnAlert } from './drawn';

export { drawAlerts, type DrawnAlert } from './drawn';

/** Early in a start nobody draws yet. The browser's own window bears its address and stops the page. */
const askBrowser = ({ title, message, no }: DrawnAlert) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (no) return window.confirm(text);
  window.alert(text);
  return true;
};

let last: Promise<unknown> = Promise.resolve();

/** One after the other, as the browser does. */
const open = (alert: DrawnAlert) => {
  const draw = drawnBy();
  if (!draw) return Promise.resolve(askBrowser(alert));
  const answer = last.then(() => draw(alert));
  last = answer;
  return answer;
};

export const showAlert = (title: string, message?: string) => void open({ title, message });

/** Leaving the question counts as a no. */
export const askInAlert = (question: Required<DrawnAlert>) => open(question);
