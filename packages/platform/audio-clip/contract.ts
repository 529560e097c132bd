export type AudioClipStatus = {
  isLoaded: boolean;
  /** Why the clip can't be played. */
  error?: string;
  isPlaying?: boolean;
  /** In whole milliseconds, so that it equals the duration at the end. */
  positionMillis?: number;
  durationMillis?: number;
  /** True in one report each time the clip has played to its end. */
  didJustFinish?: boolean;
};

/** One sound. Its functions only work after it has reported that it is loaded. */
export type AudioClip = {
  /** Resolves with whether the clip plays. Browsers refuse before the first click or tap on the page. */
  play: () => Promise<boolean>;
  pause: () => void;
  seek: (positionMillis: number) => void;
  /** Changes the speed, but not the pitch of voices. */
  setRate: (rate: number) => void;
  close: () => void;
};

/** A URL, or a sound that is bundled with the app. */
export type AudioClipSource = string | number;

/** Calls `onStatus` after each change and, while the clip plays, every 50 ms. */
export type OpenAudioClip = (
  source: AudioClipSource,
  onStatus: (status: AudioClipStatus) => void,
  options?: {
    /** From 0 to 1. */
    volume?: number;
    /** For effects and single words: other apps' sound resumes when the clip ends, not when it is closed. */
    isBrief?: boolean;
  },
) => AudioClip;

export const STATUS_INTERVAL_MS = 50;
/**
 * A clip has failed if it hasn't started after this time, or if its position hasn't changed since an error.
 */
export const PLAYBACK_TIMEOUT_MS = 500;

export const toMillis = (seconds: number) =>
  Number.isFinite(seconds) ? Math.round(seconds * 1000) : undefined;
