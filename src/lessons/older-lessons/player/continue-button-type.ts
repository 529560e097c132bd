export enum ContinueButtonType {
  NONE = 'none',
  /** Plain, below a slide that only showed something. */
  SIMPLE = 'simple',
  /** A panel that rises after a right answer. */
  FULL = 'full',
}
