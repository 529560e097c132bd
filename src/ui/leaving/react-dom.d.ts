declare module 'react-dom' {
  /** Renders the state updates in `act` synchronously. */
  export const flushSync: (act: () => void) => void;
}
