import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';
import type { PlacementExamParams } from '../exams/routes';
import type { GamificationParams, ToastDetailParams } from '../gamification/routes';
import { HomeRoute, type HomeParams } from '../home/routes';
import type { HomeSectionType } from '../home/section-type';
import type { ActivitiesParams } from '../lessons/routes';
import type { LiveClassesParams } from '../live-classes/routes';
import type { LoginParams } from '../login/routes';
import type { MyCoachParams } from '../my-coach/routes';
import type { NotificationsParams } from '../notifications/routes';
import type { PrivateClassesParams } from '../private-classes/routes';
import type { DeleteAccountParams, ProfileParams } from '../profile/routes';
import type { ProgressParams } from '../progress/routes';
import type { LFAParams } from '../signup/routes';
import type { ToolBoxParams, ToolsParams } from '../tools/routes';
import type { WebViewParams } from '../ui';

// Each feature defines its own routes. Those that other features navigate to are re-exported here.
export { PlacementExamRoute } from '../exams/routes';
export { GamificationRoute } from '../gamification/routes';
export { HomeRoute };
export { ActivitiesRoute } from '../lessons/routes';
export { LiveClassesRoute } from '../live-classes/routes';
export { ErrorRoute, LoginRoute } from '../login/routes';
export { MyCoachRoute } from '../my-coach/routes';
export { NotificationsRoute } from '../notifications/routes';
export { PrivateClassRoute } from '../private-classes/routes';
export { DeleteAccountRoute, ProfileRoute } from '../profile/routes';
export { ProgressRoute, ProgressTabRoute } from '../progress/routes';
export { LFARoute } from '../signup/routes';
export { ToolBoxRoute, ToolsRoute } from '../tools/routes';

/** The root routes: two for signed-in students, two for visitors. */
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

/**
 * Parameters for `TabRoute.HOME_STACK` that open the home, or one of its sections. `pop` closes the screens
 * above the home, because some only save their changes when they close. Each call must return a new object,
 * because the navigator ignores an object that it has already handled.
 */
export const homeStackParams = (goToSection?: HomeSectionType) =>
  ({ screen: HomeRoute.HOME, params: { goToSection }, pop: true }) as const;

/** Parameters for `RootRoute.TAB` that open the home from anywhere. */
export const homeTabParams = () =>
  ({ screen: TabRoute.HOME_STACK, params: homeStackParams() }) as const;

/**
 * Parameters for opening a nested stack. `undefined` opens its first screen, and an object opens another one.
 */
type Nested<Params extends object> = NavigatorScreenParams<Params> | undefined;

export type AuthParams = {
  InitialCheck: Nested<InitialCheckParams>;
  DeleteAccount: Nested<DeleteAccountParams>;
  LoginStack: Nested<LoginParams>;
  LFA: Nested<LFAParams>;
};

export type InitialCheckParams = {
  Root: Nested<RootParams>;
  PlacementExamStack: Nested<PlacementExamParams>;
};

export type RootParams = {
  Tab: Nested<TabParams>;
  WebView: WebViewParams;
  GameRules: { section?: string } | undefined;
  ChatBot: undefined;
  Activities: Nested<ActivitiesParams>;
  Tools: Nested<ToolsParams>;
  Notification: Nested<NotificationsParams>;
  EolExam: undefined;
  Certificates: { level: number; backHome?: boolean; showReferralBanner?: boolean };
  MidLevelExam: { levelId?: number | string; levelNum?: number | string };
  ToastDetail: ToastDetailParams;
  MyCoach: Nested<MyCoachParams>;
  PrivateClasses: Nested<PrivateClassesParams>;
  LiveClasses: Nested<LiveClassesParams>;
};

export type TabParams = {
  HomeStack: Nested<HomeParams>;
  ProgressStack: Nested<ProgressParams>;
  ToolBoxStack: Nested<ToolBoxParams>;
  GamificationStack: Nested<GamificationParams>;
  Notifications: undefined;
  ProfileStack: Nested<ProfileParams>;
};

/** The routes that every screen can navigate to by name. */
type GlobalParams = AuthParams & InitialCheckParams & RootParams & TabParams;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends GlobalParams {}
  }
}

/**
 * The navigation type for a screen that also opens screens of its own stack:
 * `useNavigation<NavigationWithin<HomeParams>>()`
 */
export type NavigationWithin<Own extends object> = NavigationProp<
  Own & Omit<GlobalParams, keyof Own>
>;
