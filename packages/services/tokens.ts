import { jwtDecode, type JwtPayload } from 'jwt-decode';
import { cookieDomain, log, secureStorage } from '@talkvane/platform';

/** The claims of an access token. They are unverified, because only the server can do that. */
type Claims = JwtPayload & { PERSON_ID?: number; CONTACT_ID?: string };

export const decodeAuthToken = (token: string | null | undefined): Claims | null => {
  if (!token) return null;
  try {
    return jwtDecode<Claims>(token);
  } catch {
    // The decoder's error isn't logged, because it may quote the token.
    log.error('An access token could not be read');
    return null;
  }
};

export const getPersonIdFromToken = (token: string | null | undefined) => {
  const claims = decodeAuthToken(token);
  return claims && claims.PERSON_ID;
};

export const VT_SSO_TOKEN_COOKIE_NAME = 'VTSSOTOK';

/** Stores the access token of a web portal or an embedded page between visits. */
export type TokenStorage = {
  get: () => Promise<string | null | undefined>;
  set: (token: string, cookieDomain: string) => Promise<void>;
  remove: () => Promise<void>;
};

const cookieStorage = (name: string): TokenStorage => {
  const read = () =>
    document.cookie
      .split('; ')
      .filter((cookie) => cookie.startsWith(`${name}=`))
      .map((cookie) => cookie.slice(name.length + 1));
  const write = (value: string, domain = '', rest = '') => {
    const secure = location.protocol === 'https:' ? '; Secure' : '';
    const domainAttribute = domain && `; Domain=${domain}`;
    document.cookie = `${name}=${value}; Path=/; SameSite=Lax${domainAttribute}${secure}${rest}`;
  };
  /**
   * Deletes the cookie for each domain for which it may have been set. Browsers only delete a cookie with its
   * exact domain.
   */
  const remove = () => {
    const { hostname } = location;
    const isParentDomain = (domain: string) => domain && `.${hostname}`.endsWith(domain);
    const ownDomains = [cookieDomain('stg'), cookieDomain('prod')].filter(isParentDomain);
    // Staging's domain is a subdomain of production's, so staging pages match both. Uses only the longer
    // domain, so that production's cookie isn't removed.
    const [nearest = ''] = ownDomains.sort((a, b) => b.length - a.length);
    ['', `.${hostname}`, nearest].forEach((domain) => write('', domain, '; Max-Age=0'));
  };
  return {
    get: async () => {
      const [value] = read();
      return value ? decodeURIComponent(value) : null;
    },
    set: async (token, domain) => {
      const value = encodeURIComponent(token);
      remove();
      write(value, domain);
      // Browsers refuse the cookie if the page isn't in the given domain. It is then set for the page's own
      // host.
      if (!read().includes(value)) write(value);
    },
    remove: async () => remove(),
  };
};

export const vtSsoCookieStorage = cookieStorage(VT_SSO_TOKEN_COOKIE_NAME);

export const vtSsoCookieAsyncStorage: TokenStorage = {
  get: () => secureStorage.getItem(VT_SSO_TOKEN_COOKIE_NAME),
  set: (token) => secureStorage.setItem(VT_SSO_TOKEN_COOKIE_NAME, token),
  remove: () => secureStorage.removeItem(VT_SSO_TOKEN_COOKIE_NAME),
};
