import axios, { type InternalAxiosRequestConfig } from 'axios';

export type TokenHosts = {
  /** Addresses whose hosts take the access token alone. */
  authorizationList: string[];
  /** Addresses whose hosts take the access token behind the word "Bearer". */
  bearerList: string[];
};

/** Only the host counts: every path of a listed one takes the token. */
const isUrlListed = (url: URL, list: string[]) =>
  list.some((listed) => new URL(listed).hostname === url.hostname);

/** Adds the access token for those of the school's hosts that want it. Relative addresses need `page`. */
export const addAuthorizationTokenWhenNeeded = (
  token: string,
  { authorizationList, bearerList }: TokenHosts,
  request: InternalAxiosRequestConfig,
  page?: string,
) => {
  // A request may ignore its base: only the address that is really called says who gets the token.
  const url = new URL(axios.getUri({ ...request, params: undefined }), page);
  if (isUrlListed(url, authorizationList)) request.headers.set('Authorization', token);
  if (isUrlListed(url, bearerList)) request.headers.set('Authorization', `Bearer ${token}`);
};
