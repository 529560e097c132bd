import type { NativeModalProps } from './NativeModal';
import { useBrowserBack } from '../leaving/useBrowserBack';

/** No modal in browsers, because `useDialogFocus` manages the focus and screen readers there. */
export const NativeModal = ({ isOpen = true, onClose, children }: NativeModalProps) => {
  useBrowserBack(isOpen, onClose);
  return children;
};
