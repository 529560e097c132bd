export type ClipStatus = {
  isLoaded: boolean;
  /** Why the clip can't be played. */
  error?: string;
  isPlaying?: boolean;
  /** In whole milliseconds, so that the end is exactly the length. */
  positionMillis?: number;
  durationMillis?: number;
  /** True once for each time that the clip is heard to its end. */
  didJustFinish?: boolean;
};

/** One sound that is loaded from an address. Until it reports itself loaded it takes no orders. */
export type Clip = {
  /** Whether it sounds now. Browsers refuse until the page has been touched. */
  play: () => Promise<boolean>;
  pause: () => void;
  seek: (positionMillis: number) => void;
  /** Voices keep their pitch. */
  setRate: (rate: number) => void;
  close: () => void;
};

/** An address, or a sound that is packed with the app. */
export type ClipSource = string | number;

/** Reports whatever changes, and where the clip is every 50 ms while it plays. */
export type OpenClip = (
  source: ClipSource,
  onStatus: (status: ClipStatus) => void,
  options?: {
    /** From 0 to 1. */
    volume?: number;
    /** An effect or a word. What other apps play goes on after it, not only once it is closed. */
    isBrief?: boolean;
  },
) => Clip;

export const REPORT_EVERY_MS = 50;
/** What plays has moved on by then. */
export const SILENT_START_MS = 500;

export const toMillis = (seconds: number) =>
  Number.isFinite(seconds) ? Math.round(seconds * 1000) : undefined;
