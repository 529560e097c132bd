import type { ReactNode } from 'react';

/** Makes its children inaccessible to pointers, the keyboard and screen readers. */
export const Inert = ({ children }: { children: ReactNode }) => (
  <div inert style={{ display: 'contents' }}>
    {children}
  </div>
);
