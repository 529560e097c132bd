import axios, { type InternalAxiosRequestConfig } from 'axios';

export type TokenHosts = {
  /** URLs whose hosts expect the access token without the word "Bearer". */
  authorizationList: string[];
  /** URLs whose hosts expect the access token after the word "Bearer". */
  bearerList: string[];
};

/** Only compares hosts, because all paths of a listed host expect the token. */
const isUrlListed = (url: URL, list: string[]) =>
  list.some((listed) => new URL(listed).hostname === url.hostname);

/** Adds the access token to requests for hosts that expect it. Relative URLs need `page` as their base. */
export const addAuthorizationTokenWhenNeeded = (
  token: string,
  { authorizationList, bearerList }: TokenHosts,
  request: InternalAxiosRequestConfig,
  page?: string,
) => {
  // Checks the host of the final URL, because axios ignores the `baseURL` of a request with an absolute URL.
  const url = new URL(axios.getUri({ ...request, params: undefined }), page);
  if (isUrlListed(url, authorizationList)) request.headers.set('Authorization', token);
  if (isUrlListed(url, bearerList)) request.headers.set('Authorization', `Bearer ${token}`);
};
