import { fetchData, fetchInTime, postOf } from '../patient-fetch';
import { serviceUrl, START_PATIENCE_MS } from '../settings';

/** The school's stand-in, for browsers, of what phones get from outside providers. */
const address = serviceUrl('prod', 'device');

/** Asks, or hands over a body whose arrival counts. */
export const askDeviceService = <T>(path: string, body?: object) =>
  fetchData<T>(address + path, body && postOf(body), START_PATIENCE_MS);

/** Hands something over; it survives the page, and its failure concerns nobody. */
export const tellDeviceService = async (path: string, body: object) => {
  const request = { ...postOf(body), keepalive: true };
  await fetchInTime(address + path, request, START_PATIENCE_MS).catch(() => {});
};
