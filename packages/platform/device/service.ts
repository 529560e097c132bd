import { fetchJson, fetchWithTimeout, jsonPostInit } from '../fetch-with-timeout';
import { serviceUrl, START_TIMEOUT_MS } from '../settings';

/** The school's device service, which replaces the phones' third-party SDKs in browsers. */
const baseUrl = serviceUrl('prod', 'device');

/** Sends a GET request, or a POST request if there is a body. Rejects if the request fails. */
export const fetchFromDeviceService = <T>(path: string, body?: object) =>
  fetchJson<T>(baseUrl + path, body && jsonPostInit(body), START_TIMEOUT_MS);

/** Sends data in the background: the request outlives the page, and a failure is ignored. */
export const sendToDeviceService = async (path: string, body: object) => {
  const request = { ...jsonPostInit(body), keepalive: true };
  await fetchWithTimeout(baseUrl + path, request, START_TIMEOUT_MS).catch(() => {});
};
