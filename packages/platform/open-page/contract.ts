/**
 * Whether a URL is safe to open. URLs come from outside, and browsers run those that start with
 * `javascript:`.
 */
export const isWebUrl = (url: string) => /^https?:\/\//i.test(url);

/** The browser blocked a new tab. The student can allow it, or use another browser. */
export class PopupBlockedError extends Error {
  constructor() {
    super('The browser opened no tab');
  }
}
