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

/** The screen that help buttons open. `LoginRoute` has the same route. */
export const ErrorRoute = { LOGIN_HELP: 'LoginHelp' } as const;

export type LoginParams = {
  LandingPage: undefined;
  Login: undefined;
  LoginWebView: WebViewParams;
  ResetPassword: undefined;
  LoginError: { error: SignInError };
  LoginHelp: undefined;
};
