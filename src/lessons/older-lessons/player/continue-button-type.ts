export enum ContinueButtonType {
  NONE = 'none',
  /** A plain button below a slide without a question. */
  SIMPLE = 'simple',
  /** A panel that appears after a right answer. */
  FULL = 'full',
}
