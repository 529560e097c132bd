export { isReported, log, reportError, reportOnce } from './report';
export {
  cookieDomain,
  ENVIRONMENT,
  serviceUrl,
  settings,
  START_PATIENCE_MS,
  type Environment,
} from './settings';
export { getUserAgent } from './user-agent';
export { setAudioMode } from './audio-mode';
export { useClip } from './clip/useClip';
export type { ClipSource, ClipStatus } from './clip/contract';
export { requestMicrophone, type MicrophonePermission } from './microphone-permission';
export { askForMicrophone, forgetRecording, openRecorder } from './recorder/recorder';
export type { Recorder, RecorderStatus } from './recorder/contract';
export { joinMeeting, startMeetings } from './meetings';
export { openPageOrThrow } from './open-page';
export { isWebAddress, NoTabError } from './open-page/contract';
export { holdTab } from './open-page/tab';
export { requestTrackingPermission } from './tracking-permission';
export { WebView, type WebViewProps } from './web-view';
export { askInAlert, drawAlerts, showAlert, type DrawnAlert } from './alert';
export { announce, useAnnounced } from './announce';
export { analytics, type EventParameters } from './analytics';
export { getAttestationToken, initAppAttestation } from './attestation';
export {
  followLinks,
  hasAdAttribution,
  logAttributionEvent,
  readAdAttribution,
  readInstallReferrer,
  type InstallReferrer,
  type LinkParameters,
} from './attribution';
export { getDeviceCountry, getDeviceLocale, installedApp, lockPhoneToPortrait } from './device';
export { getDeviceFacts } from './device-facts';
export { coverApp, useUnfinished } from './cover';
export { useUnsaved } from './unsaved';
export { mayFetchAhead, watchConnection } from './connection';
export { saveDocument } from './documents';
export { fetchData, fetchInTime, SENDING_PATIENCE_MS } from './patient-fetch';
export { errorReports } from './error-reports';
export { LinearGradient, type LinearGradientProps } from './gradient';
export { fastStorage } from './fast-storage';
export {
  areOwnWords,
  i18n,
  loadTexts,
  noteOwnWords,
  textsOf,
  useSettledLanguage,
} from './localization';
export { claimFromOtherTabs, watchOtherTabs } from './other-tabs';
export { outlivingPage } from './outliving-page';
export { pauseAfter, untilItAnswers } from './pauses';
export { pickPicture } from './pictures/pictures';
export type { PictureSource } from './pictures/contract';
export type { Push } from './push/contract';
export { endLeftOverPushes, endPushes, listenToPushes, watchPushToken } from './push/push';
export { playHaptic, type Haptic } from './haptics';
export { remoteValues } from './remote-values';
export { ECNotification, videoLessons } from './video-lessons';
export { useOnAppResume } from './resume';
export { passingSecrets } from './passing-secrets';
export { hearSchoolTime, isSchoolTimeOld, schoolNow } from './school-clock';
export { secureStorage } from './secure-storage';
export { storage } from './storage';
export {
  canStartAnew,
  getInstalledUpdate,
  getStartingLink,
  restartApp,
  syncUpdate,
  type InstalledUpdate,
  type UpdateStatus,
} from './updates';
