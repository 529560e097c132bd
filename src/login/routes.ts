import type { SignInError } from '../session';
import type { WebViewParams } from '../ui';

export const LoginRoute = {
  LANDING_PAGE: 'LandingPage',
  LOGIN: 'Login',
  WEB_VIEW: 'LoginWebView',
  RESET_PASSWORD: 'ResetPassword',
  LOGIN_ERROR: 'LoginError',
  LOGIN_HELP: 'LoginHelp',
} as const;

/** Another name for `LoginRoute.LOGIN_HELP`, which the help button uses. */
export const ErrorRoute = { LOGIN_HELP: 'LoginHelp' } as const;

export type LoginParams = {
  LandingPage: undefined;
  Login: undefined;
  LoginWebView: WebViewParams;
  ResetPassword: undefined;
  LoginError: { error: SignInError };
  LoginHelp: undefined;
};
