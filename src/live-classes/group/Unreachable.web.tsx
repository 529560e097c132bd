import type { ReactNode } from 'react';

/** Holds what neither pointer, keyboard nor screen reader can get to. */
export const Unreachable = ({ children }: { children: ReactNode }) => (
  <div inert style={{ display: 'contents' }}>
    {children}
  </div>
);
