export { AuthenticationService, type SsoToken } from './authentication';
export { hostsConfig } from './hosts';
export {
  decodeAuthToken,
  getPersonIdFromToken,
  VT_SSO_TOKEN_COOKIE_NAME,
  vtSsoCookieAsyncStorage,
  vtSsoCookieStorage,
  type TokenStorage,
} from './tokens';
export * from '@talkvane/utils';
