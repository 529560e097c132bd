import type { ReactNode } from 'react';
import { Window } from './Window';

export type PhoneWindowProps = {
  isOpen?: boolean;
  onClose?: () => void;
  isMenu?: boolean;
  children: ReactNode;
};

/**
 * Around what a portal draws above the page: a phone's screen reader enters only a window of its
 * own, and then leaves the page alone.
 */
export const PhoneWindow = (props: PhoneWindowProps) => (
  <Window navigationBarTranslucent {...props} />
);
