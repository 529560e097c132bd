import type { ReactNode } from 'react';
import { BaseModal } from './BaseModal';

export type NativeModalProps = {
  isOpen?: boolean;
  onClose?: () => void;
  isMenu?: boolean;
  children: ReactNode;
};

/** Puts a portal's content into a native modal, so that screen readers enter it and ignore the page below. */
export const NativeModal = (props: NativeModalProps) => (
  <BaseModal navigationBarTranslucent {...props} />
);
