declare module 'react-dom' {
  /** Calls `act`, and renders its state updates synchronously. */
  export const flushSync: (act: () => void) => void;
}
