import type { ReactNode } from 'react';

/** Neither pointer, keyboard nor screen reader gets to what is inside. */
export const Unreachable = ({ children }: { children: ReactNode }) => (
  <div inert style={{ display: 'contents' }}>
    {children}
  </div>
);
