import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { anyOrientation } from './orientations';

export type PhoneWindowProps = { isOpen?: boolean; onClose?: () => void; children: ReactNode };

/**
 * Around what a portal draws above the page: a phone's screen reader enters only a window of its
 * own, and then leaves the page alone.
 */
export const PhoneWindow = ({ isOpen, onClose, children }: PhoneWindowProps) => (
  <Modal
    visible={isOpen}
    transparent
    // This lets the window begin where the page does.
    statusBarTranslucent
    navigationBarTranslucent
    supportedOrientations={anyOrientation}
    onRequestClose={onClose}
  >
    {children}
  </Modal>
);
