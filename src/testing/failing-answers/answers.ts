import axios, { AxiosError, type AxiosAdapter } from 'axios';

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** What a request may get in place of its answer. */
const replies = {
  'a failure': [500, '{"message":"Down"}'],
  'no entry': [401, '{"message":"Sign in first"}'],
  'a refusal': [403, '{"message":"Not yours"}'],
  nothing: [200, ''],
  null: [200, 'null'],
  'another record': [200, '{"data":{"unexpected":true}}'],
  'the log-in page of a Wi-Fi': [200, '<html>Accept our terms</html>'],
} as const;
const LATE = 'its answer late';
const NEVER = 'no answer ever';
/** The school has done what it was asked for. */
const LOST = 'its answer lost on the way';

export const answerNames = [
  ...(Object.keys(replies) as (keyof typeof replies)[]),
  LATE,
  NEVER,
  LOST,
] as const;
export type AnswerName = (typeof answerNames)[number];
/** A request's name has 0 for every number, so that it is the same for every lesson. */
const nameOf = (method = 'GET', address: string) => {
  const { hostname, pathname } = new URL(address);
  return `${method.toUpperCase()} ${hostname.split('.')[0]}${pathname.replace(/\d+/g, '0')}`;
};

/** Stands between the app and a connected school, and gives bad answers when it is told to. */
export const troubleRequests = () => {
  const asked = new Set<string>();
  const state = { open: 0, hits: 0, trouble: undefined as Trouble | undefined };

  const answer = async <Result>(
    name: string,
    ask: () => Promise<Result>,
    wrap: (response: Response) => Promise<Result>,
    lose: () => Promise<never>,
    giveUp: (() => Promise<never>) | undefined,
  ): Promise<Result> => {
    asked.add(name);
    const { trouble } = state;
    const isMeant =
      !trouble?.only ||
      (typeof trouble.only === 'string' ? trouble.only === name : trouble.only.test(name));
    const bad = isMeant ? trouble?.answer : undefined;
    if (bad) state.hits++;
    // Whoever waits without an end keeps a student waiting.
    if (bad === NEVER) return giveUp ? giveUp() : new Promise<never>(() => {});
    state.open++;
    try {
      if (bad === LATE) await pause(400);
      if (!bad || bad === LATE) return await ask();
      if (bad === LOST) {
        await ask();
        return await lose();
      }
      const [status, body] = replies[bad];
      return await wrap(new Response(body, { status }));
    } finally {
      state.open--;
    }
  };

  const adapter = axios.defaults.adapter as AxiosAdapter;
  axios.defaults.adapter = (config) =>
    answer(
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
  globalThis.fetch = (address, init) =>
    answer(
      nameOf(init?.method, `${address}`),
      () => fetch(address, init),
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
  return { asked, state };
};

export type Trouble = { answer: AnswerName; only?: string | RegExp };
