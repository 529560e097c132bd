import type { PhoneWindowProps } from './PhoneWindow';
import { useWayBack } from './use-way-back';

/** Browsers are told by `useDialogFocus` what lies in front. */
export const PhoneWindow = ({ isOpen = true, onClose, children }: PhoneWindowProps) => {
  useWayBack(isOpen, onClose);
  return children;
};
