import { AxiosError, isAxiosError } from 'axios';
import { isPermanentError, isWebPage } from '@talkvane/services';

const messages = {
  quota: 'Messages quota exceed',
  server: 'Server error',
  bad_request: 'Bad request',
  connection: 'Offline error',
  unknown: 'Unknown error',
};

export type RequestErrorType = keyof typeof messages;

/** The data to retry a failed question or recording. */
type Metadata = { question?: string; privateAudioUrl?: string; recordingUri?: string };

/** The error of a question or recording that got no answer. */
export class RequestError extends Error {
  readonly name = 'RequestError';
  constructor(
    readonly type: RequestErrorType,
    readonly metadata: Metadata,
  ) {
    super(messages[type]);
  }
}

const typeOf = (failure: unknown): RequestErrorType => {
  if (!isAxiosError(failure)) return 'unknown';
  const { status = 0, data } = failure.response ?? {};
  // An HTML page comes from a gateway. Its 429 means "busy", not that the message limit is reached.
  const isFromTutor = !isWebPage(data);
  if (isFromTutor && status === 429) return 'quota';
  if (isFromTutor && isPermanentError(failure)) return 'bad_request';
  // Treats statuses such as 401 and 408 like a server error, because a retry can succeed.
  if (status >= 400) return 'server';
  return failure.request || failure.code === AxiosError.ERR_NETWORK ? 'connection' : 'unknown';
};

export const toRequestError = (failure: unknown, metadata: Metadata) =>
  failure instanceof RequestError ? failure : new RequestError(typeOf(failure), metadata);
