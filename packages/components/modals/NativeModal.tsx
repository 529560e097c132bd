import type { ReactNode } from 'react';
import { BaseModal } from './BaseModal';

export type NativeModalProps = {
  isOpen?: boolean;
  onClose?: () => void;
  isMenu?: boolean;
  children: ReactNode;
};

/** Wraps the content of a `Portal` in a native modal, so that screen readers ignore the page behind it. */
export const NativeModal = (props: NativeModalProps) => (
  <BaseModal navigationBarTranslucent {...props} />
);
