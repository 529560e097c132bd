import type { NavigatorScreenParams } from '@react-navigation/native';

/** The top of the tree: two routes for a signed-in student, two for everyone else. */
export const AuthRoute = {
  INITIAL_CHECK: 'InitialCheck',
  DELETE_ACCOUNT: 'DeleteAccount',
  LOGIN_STACK: 'LoginStack',
  LFA: 'LFA',
} as const;

export const InitialCheckRoute = {
  ROOT: 'Root',
  PLACEMENT_EXAM_STACK: 'PlacementExamStack',
} as const;

export const RootRoute = {
  TAB: 'Tab',
  WEB_VIEW: 'WebView',
  GAME_RULES: 'GameRules',
  ACTIVITIES: 'Activities',
  TOOLS: 'Tools',
  NOTIFICATION: 'Notification',
  EOL_EXAM: 'EolExam',
  CERTIFICATES: 'Certificates',
  MID_LEVEL_EXAM: 'MidLevelExam',
  TOAST_DETAIL: 'ToastDetail',
  MY_COACH: 'MyCoach',
  PRIVATE_CLASSES: 'PrivateClasses',
  LIVE_CLASSES: 'LiveClasses',
  CHAT_BOT: 'ChatBot',
} as const;

export const TabRoute = {
  HOME_STACK: 'HomeStack',
  PROGRESS_STACK: 'ProgressStack',
  TOOL_BOX_STACK: 'ToolBoxStack',
  GAMIFICATION_STACK: 'GamificationStack',
  NOTIFICATIONS: 'Notifications',
  PROFILE_STACK: 'ProfileStack',
} as const;

export const HomeRoute = {
  HOME: 'Home',
  INDUSTRY_SELECTOR: 'IndustrySelector',
  PLATFORM_TOUR: 'PlatformTour',
} as const;

export const NotificationsRoute = { NOTIFICATION_SELECTOR: 'NotificationSelector' } as const;

export const ToolBoxRoute = { TOOL_BOX: 'ToolBox' } as const;

export const LoginRoute = {
  LANDING_PAGE: 'LandingPage',
  LOGIN: 'Login',
  WEB_VIEW: 'LoginWebView',
  RESET_PASSWORD: 'ResetPassword',
  LOGIN_ERROR: 'LoginError',
  LOGIN_HELP: 'LoginHelp',
} as const;

export const LFARoute = { LFA_NAVIGATION: 'LFANavigation', LFA_HELP: 'LFAHelp' } as const;

/** Where a help button leads; the log-in stack holds the card under the same name. */
export const ErrorRoute = { LOGIN_HELP: 'LoginHelp' } as const;

export type WebViewParams = {
  url: string;
  title: string;
  /** Takes the place of going back when the page is closed. */
  onClose?: () => void;
};

/** A nested screen by name, for stacks whose own route tables live with their feature. */
type Nested = NavigatorScreenParams<Record<string, object | undefined>> | undefined;

export type AuthParams = {
  InitialCheck: NavigatorScreenParams<InitialCheckParams> | undefined;
  DeleteAccount: undefined;
  LoginStack: { screen: string } | undefined;
  LFA: { screen: string } | undefined;
};

export type InitialCheckParams = {
  Root: NavigatorScreenParams<RootParams> | undefined;
  PlacementExamStack: undefined;
};

export type RootParams = {
  Tab: NavigatorScreenParams<TabParams> | undefined;
  WebView: WebViewParams;
  GameRules: { section?: string } | undefined;
  ChatBot: undefined;
  Activities: Nested;
  Tools: Nested;
  Notification: Nested;
  EolExam: undefined;
  Certificates: { level: number; backHome?: boolean; showReferralBanner?: boolean };
  MidLevelExam: { levelId: number; levelNum: number };
  ToastDetail: { points?: number; badges?: unknown; overTheLimitActivity?: boolean };
  MyCoach: Nested;
  PrivateClasses: Nested;
  LiveClasses: Nested;
};

export type TabParams = {
  HomeStack: Nested;
  ProgressStack: Nested;
  ToolBoxStack: Nested;
  GamificationStack: Nested;
  Notifications: Nested;
  ProfileStack: Nested;
};
