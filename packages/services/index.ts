export { addAuthorizationTokenWhenNeeded, type TokenHosts } from './access-token';
export {
  asList,
  asListIn,
  asListOf,
  asListWithGaps,
  asRecord,
  countReceived,
  isAuthError,
  isPermanentError,
  isWebPage,
} from './responses';
export { AuthenticationService, type SsoToken } from './authentication';
export { hostsConfig } from './hosts';
export {
  LevelsMetadataService,
  ProgressService,
  StudentLevelsService,
  UserProgressService,
  type CourseProgress,
  type LevelMetadata,
  type ProgressSummary,
  type StudentLevel,
  type UnitMetadata,
} from './levels';
export { path } from './path';
export { required } from './required';
export {
  HttpClientInterceptor,
  isSystemAdminProfile,
  isTeacherProfile,
  TEACHER_PORTAL_ROLES,
  teacherPortalAuthentication,
  teacherProfileAuthorization,
} from './teacher-portal';
export {
  decodeAuthToken,
  getPersonIdFromToken,
  VT_SSO_TOKEN_COOKIE_NAME,
  vtSsoCookieAsyncStorage,
  vtSsoCookieStorage,
  type TokenStorage,
} from './tokens';
export * from './age-ranges';
export * from './certificates';
export * from './feedbacks';
export * from './hr-portal';
export * from './internal-persons';
export * from './kravel-config';
export * from './languages';
export * from './lessons';
export * from './lfa-token';
export * from './live-classes';
export * from './location';
export * from './person-settings';
export * from './persons';
export * from './platform-tours';
export * from './private-classes';
export * from './referral-metadata';
export * from './translator';
export {
  UserLevelsService,
  type LevelUnitState,
  type UserLevel,
  type UserUnit,
} from './user-levels';
// The web portals import these functions of `@talkvane/utils` from this package.
export {
  add,
  addMonths,
  addOneDay,
  addOneDayToToday,
  arrayParseDate,
  capitalizeFirstLetter,
  chunkArray,
  dateArrayToDate,
  dateArrayToReservationString,
  dateArrayToString,
  dateArrayToUtc,
  dateToDateArray,
  dateToLocalDateArray,
  dateToReservationString,
  dateToStandardString,
  debounce,
  differenceInDays,
  endOfMonth,
  endOfWeek,
  formatLocale,
  formatTz,
  getExpirationDate,
  getFullTranslatedDate,
  getFullTranslatedDateWithWeekday,
  getLastActivityDate,
  getTimeFromDate,
  getTranslatedDay,
  getTranslatedMonth,
  getUrlParams,
  postWindowMessage,
  REGEXP,
  secondsToTimeString,
  standardStringToDate,
  startOfMonth,
  startOfWeek,
  stringToBoolean,
  stringToNumber,
  sub,
  toTitleCase,
  type DateArray,
} from '@talkvane/utils';
