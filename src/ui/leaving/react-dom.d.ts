declare module 'react-dom' {
  /** Draws at once what `act` changes. */
  export const flushSync: (act: () => void) => void;
}
