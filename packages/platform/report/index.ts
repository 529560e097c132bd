import { isAxiosError } from 'axios';
import { withoutQuery } from '../error-reports/addresses';

type Details = Record<string, unknown>;
type Deliver = (error: Error | string, details: Details) => void;

let deliver: Deliver | undefined;

/** Tells where reports go beside the console. */
export const deliverReportsTo = (next: Deliver) => {
  deliver = next;
};

/** Whether anybody hears of a failure; some builds send no reports. */
export const isReported = () => !!deliver;

/**
 * What may be told about a failure. A failed request carries its body and headers, passwords and
 * tokens among them, and a parser quotes the text that it could not read: none of it goes on.
 */
const describe = (error: unknown): { error: Error | string; details: Details } => {
  if (!(error instanceof Error)) {
    return { error: typeof error === 'string' ? error : 'Something unnamed failed', details: {} };
  }
  const message = error instanceof SyntaxError ? 'A text could not be read' : error.message;
  const safe = new Error(message);
  safe.name = error.name;
  safe.stack = error.stack?.replace(error.message, message);
  if (!isAxiosError(error)) return { error: safe, details: {} };
  const { method, baseURL = '', url = '' } = error.config ?? {};
  const address = withoutQuery((/^\w+:/.test(url) ? url : baseURL + url).replace(/[?#].*/s, ''));
  return {
    error: safe,
    details: { method: method?.toUpperCase(), address, status: error.response?.status },
  };
};

const write = (level: 'debug' | 'error') => (text: string, error?: unknown) => {
  if (error === undefined) return console[level](text);
  const told = describe(error);
  console[level](text, `${told.error}`, told.details);
};

/** The one log: a text of ours, and what may be told about a failure. */
export const log = { debug: write('debug'), error: write('error') };

/** For failures that no student gets to see. Put no personal data into the context. */
export const reportError = (error: unknown, context: Details = {}) => {
  const told = describe(error);
  const details = { ...context, ...told.details };
  console.error(`${told.error}`, details);
  deliver?.(told.error, details);
};

const told = new Set<string>();

/** For odd data: they are asked for and drawn again and again. */
export const reportOnce = (error: Error, context: Details = {}) => {
  const key = JSON.stringify([error.message, context]);
  if (told.has(key)) return;
  told.add(key);
  reportError(error, context);
};
