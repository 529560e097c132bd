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

/** The help button's own name for the route `LoginRoute.LOGIN_HELP`. */
export const ErrorRoute = { LOGIN_HELP: 'LoginHelp' } as const;

export type LoginParams = {
  LandingPage: undefined;
  Login: undefined;
  LoginWebView: WebViewParams;
  ResetPassword: undefined;
  LoginError: { error: SignInError };
  LoginHelp: undefined;
};
