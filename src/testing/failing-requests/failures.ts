import axios, { AxiosError, type AxiosAdapter } from 'axios';

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The status and the body of each bad response that a test can inject. */
const badResponses = {
  'a server error': [500, '{"message":"Down"}'],
  'a 401': [401, '{"message":"Sign in first"}'],
  'a 403': [403, '{"message":"Not yours"}'],
  'an empty response': [200, ''],
  null: [200, 'null'],
  'an unexpected record': [200, '{"data":{"unexpected":true}}'],
  'the log-in page of a Wi-Fi network': [200, '<html>Accept our terms</html>'],
} as const;
const LATE = 'a late response';
const NEVER = 'no response';
/** The server processes the request, but the app gets a network error instead of the response. */
const LOST = 'a lost response';

export const failureNames = [
  ...(Object.keys(badResponses) as (keyof typeof badResponses)[]),
  LATE,
  NEVER,
  LOST,
] as const;
export type FailureName = (typeof failureNames)[number];
/** Returns the method, server and path of a request. Numbers become 0, so that ids make no difference. */
const nameOf = (method = 'GET', url: string) => {
  const { hostname, pathname } = new URL(url);
  return `${method.toUpperCase()} ${hostname.split('.')[0]}${pathname.replace(/\d+/g, '0')}`;
};

/** Intercepts the app's requests to the local school, and lets them fail while `state.failure` is set. */
export const injectFailures = () => {
  const requestNames = new Set<string>();
  const state = { open: 0, hits: 0, failure: undefined as InjectedFailure | undefined };

  const respond = async <Result>(
    name: string,
    sendRequest: () => Promise<Result>,
    wrap: (response: Response) => Promise<Result>,
    failOffline: () => Promise<never>,
    timeOut: (() => Promise<never>) | undefined,
  ): Promise<Result> => {
    requestNames.add(name);
    const { failure } = state;
    const isTarget =
      !failure?.only ||
      (typeof failure.only === 'string' ? failure.only === name : failure.only.test(name));
    const failureName = isTarget ? failure?.name : undefined;
    if (failureName) state.hits++;
    // A request without a timeout stays pending forever. The test then fails because of an endless spinner.
    if (failureName === NEVER) return timeOut ? timeOut() : new Promise<never>(() => {});
    state.open++;
    try {
      if (failureName === LATE) await pause(400);
      if (!failureName || failureName === LATE) return await sendRequest();
      if (failureName === LOST) {
        await sendRequest();
        return await failOffline();
      }
      const [status, body] = badResponses[failureName];
      return await wrap(new Response(body, { status }));
    } finally {
      state.open--;
    }
  };

  const adapter = axios.defaults.adapter as AxiosAdapter;
  axios.defaults.adapter = (config) =>
    respond(
      nameOf(config.method, axios.getUri(config)),
      () => adapter(config),
      async (response) => {
        const result = {
          data: await response.text(),
          status: response.status,
          statusText: '',
          headers: {},
          config,
        };
        if (response.ok) return result;
        throw new AxiosError(`Status ${response.status}`, undefined, config, {}, result);
      },
      async () => {
        throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, {});
      },
      config.timeout
        ? async () => {
            await pause(50);
            throw new AxiosError('timeout exceeded', AxiosError.ECONNABORTED, config, {});
          }
        : undefined,
    );
  const { fetch } = globalThis;
  globalThis.fetch = (url, init) =>
    respond(
      nameOf(init?.method, `${url}`),
      () => fetch(url, init),
      async (response) => response,
      async () => {
        throw new TypeError('Failed to fetch');
      },
      init?.signal
        ? async () => {
            await pause(50);
            throw new DOMException('Aborted', 'AbortError');
          }
        : undefined,
    );
  return { requestNames, state };
};

export type InjectedFailure = { name: FailureName; only?: string | RegExp };
