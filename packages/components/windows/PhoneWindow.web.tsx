import type { PhoneWindowProps } from './PhoneWindow';
import { useBrowserBack } from '../leaving/useBrowserBack';

/** Browsers are told by `useDialogFocus` what lies in front. */
export const PhoneWindow = ({ isOpen = true, onClose, children }: PhoneWindowProps) => {
  useBrowserBack(isOpen, onClose);
  return children;
};
