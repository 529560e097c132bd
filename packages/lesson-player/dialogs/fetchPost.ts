import { fetchInTime, SENDING_PATIENCE_MS } from '@talkvane/platform';
import { isWebPage } from '@talkvane/services';

const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** Posts a body as it is. An answer that isn't a success counts as a failure. */
export const fetchPost = async (
  address: string,
  body: string,
  headers: Record<string, string> = jsonHeaders,
) => {
  const request = { method: 'POST', headers, body };
  const response = await fetchInTime(address, request, SENDING_PATIENCE_MS);
  if (!response.ok) throw new Error(response.statusText);
  if (isWebPage(await response.clone().text()))
    throw new Error('A page came in place of an answer');
  return response;
};
