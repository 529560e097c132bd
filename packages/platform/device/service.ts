import { serviceUrl, START_PATIENCE_MS } from '../settings';

/** The school's stand-in, for browsers, of what phones get from outside providers. */
const address = serviceUrl('prod', 'device');

/** Asks, or hands over a body whose arrival counts. */
export const askDeviceService = async <T>(path: string, body?: object): Promise<T> => {
  const response = await fetch(address + path, {
    signal: AbortSignal.timeout(START_PATIENCE_MS),
    ...(body && {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    }),
  });
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
  return response.json();
};

/** Hands something over; it survives the page, and its failure concerns nobody. */
export const tellDeviceService = async (path: string, body: object) => {
  await fetch(address + path, {
    signal: AbortSignal.timeout(START_PATIENCE_MS),
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    keepalive: true,
  }).catch(() => {});
};
