import { AxiosError, isAxiosError } from 'axios';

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
  const status = failure.response?.status ?? 0;
  if (status === 429) return 'quota';
  if (status >= 500) return 'server';
  if (status >= 400) return 'bad_request';
  return failure.request || failure.code === AxiosError.ERR_NETWORK ? 'connection' : 'unknown';
};

export const toRequestError = (failure: unknown, metadata: Metadata) =>
  failure instanceof RequestError ? failure : new RequestError(typeOf(failure), metadata);
