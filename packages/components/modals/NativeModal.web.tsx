import type { NativeModalProps } from './NativeModal';
import { useBrowserBack } from '../leaving/useBrowserBack';

/** Renders only the children, because `useDialogFocus` manages the focus and screen readers in browsers. */
export const NativeModal = ({ isOpen = true, onClose, children }: NativeModalProps) => {
  useBrowserBack(isOpen, onClose);
  return children;
};
