/** Addresses come from outside, and a browser would run a script that is written as one. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The browser refused a new tab: the student can allow it, or take another browser. */
export class NoTabError extends Error {
  constructor() {
    super('The browser opened no tab');
  }
}
