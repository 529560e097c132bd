import { isAxiosError } from 'axios';
import { withoutQuery } from '../error-reports/without-query';

type Details = Record<string, unknown>;
type ErrorReporter = (error: Error | string, details: Details) => void;

let errorReporter: ErrorReporter | undefined;

/** Sets the function that delivers reports, in addition to the console. */
export const setErrorReporter = (reporter: ErrorReporter) => {
  errorReporter = reporter;
};

/** Whether failures are reported. Some builds send no reports. */
export const areErrorsReported = () => !!errorReporter;

/**
 * Reduces an error to what may be reported. A failed request contains its headers and body, with tokens and
 * passwords. A parser's message quotes the text that it failed to read.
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
  const description = describe(error);
  console[level](text, `${description.error}`, description.details);
};

/**
 * Logs a text and an error to the console. Leaves out the error's private data, such as tokens and passwords.
 */
export const log = { debug: write('debug'), error: write('error') };

/** Reports a failure that the student doesn't see. Put no personal data into the context. */
export const reportError = (error: unknown, context: Details = {}) => {
  const description = describe(error);
  const details = { ...context, ...description.details };
  console.error(`${description.error}`, details);
  errorReporter?.(description.error, details);
};

const reportedKeys = new Set<string>();

/** Reports an error only once, because invalid data is fetched and rendered again and again. */
export const reportOnce = (error: Error, context: Details = {}) => {
  const key = JSON.stringify([error.message, context]);
  if (reportedKeys.has(key)) return;
  reportedKeys.add(key);
  reportError(error, context);
};
