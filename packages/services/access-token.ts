import axios, { type InternalAxiosRequestConfig } from 'axios';

export type TokenHosts = {
  /** Addresses whose hosts take the access token alone. */
  authorizationList: string[];
  /** Addresses whose hosts take the access token behind the word "Bearer". */
  bearerList: string[];
};

/** Adds the access token for those of the school's hosts that want it. Relative addresses need `page`. */
export const addAccessToken = (
  token: string,
  { authorizationList, bearerList }: TokenHosts,
  request: InternalAxiosRequestConfig,
  page?: string,
) => {
  // A request may ignore its base: only the address that is really called says who gets the token.
  const { hostname } = new URL(axios.getUri({ ...request, params: undefined }), page);
  const isHostListed = (list: string[]) =>
    list.some((listed) => new URL(listed).hostname === hostname);
  if (isHostListed(authorizationList)) request.headers.set('Authorization', token);
  if (isHostListed(bearerList)) request.headers.set('Authorization', `Bearer ${token}`);
};
