import axios, { AxiosError } from 'axios';
import { School } from './school';

/**
 * Puts a school behind the global HTTP client, and `fetch`, of a unit test: no port, no name look-up,
 * the same routes. The password of every student is "secret".
 */
export const connectToSchool = (options?: School['options']) => {
  const school = new School('secret', options);
  globalThis.fetch = async (address, init) => school.fetch(new Request(address, init));
  axios.defaults.adapter = async (config) => {
    // As in true clients: the boundary is known only when the form is written.
    if (config.data instanceof FormData) config.headers.delete('Content-Type');
    const response = await school.fetch(
      new Request(axios.getUri(config), {
        method: config.method?.toUpperCase(),
        headers: config.headers.toJSON() as Record<string, string>,
        body: config.data,
      }),
    );
    const data =
      config.responseType === 'arraybuffer' ? await response.arrayBuffer() : await response.text();
    const result = {
      data,
      status: response.status,
      statusText: response.statusText,
      headers: Object.fromEntries(response.headers.entries()),
      config,
    };
    if (response.ok) return result;
    throw new AxiosError(
      `Request failed with status code ${response.status}`,
      undefined,
      config,
      null,
      result,
    );
  };
  return school;
};

/**
 * From here on the global HTTP client gets each answer after 25 seconds, in no time. That is longer
 * than the app waits where a request doesn't say how long.
 */
export const answerLate = (data: unknown) => {
  axios.defaults.adapter = async (config) => {
    if (!config.timeout || config.timeout < 25_000) throw new AxiosError('timeout exceeded');
    return { data, status: 200, statusText: 'OK', headers: {}, config };
  };
};
