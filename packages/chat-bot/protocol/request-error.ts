import { AxiosError, isAxiosError } from 'axios';
import { isRefusal, isWebPage } from '@talkvane/services';

const messages = {
  quota: 'Messages quota exceed',
  server: 'Server error',
  bad_request: 'Bad request',
  connection: 'Offline error',
  unknown: 'Unknown error',
};

export type RequestErrorType = keyof typeof messages;

/** What is needed to ask again. */
type Metadata = { question?: string; privateAudioUrl?: string; recordingUri?: string };

/** Why a question or a recording got no answer. */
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
  // A gateway answers with a page: on busy evenings it, too, takes no more questions for a moment.
  const isFromTutor = !isWebPage(data);
  if (isFromTutor && status === 429) return 'quota';
  if (isFromTutor && isRefusal(failure)) return 'bad_request';
  // What is left below 500 wants another token, or another try.
  if (status >= 400) return 'server';
  return failure.request || failure.code === AxiosError.ERR_NETWORK ? 'connection' : 'unknown';
};

export const toRequestError = (failure: unknown, metadata: Metadata) =>
  failure instanceof RequestError ? failure : new RequestError(typeOf(failure), metadata);
