/** Whether an address is safe to open. It comes from outside, and browsers run `javascript:` addresses. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The browser blocked a new tab. The student can allow it, or use another browser. */
export class PopupBlockedError extends Error {
  constructor() {
    super('The browser opened no tab');
  }
}
