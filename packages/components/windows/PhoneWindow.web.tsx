import type { PhoneWindowProps } from './PhoneWindow';

/** Browsers are told by `useDialogFocus` what lies in front. */
export const PhoneWindow = ({ children }: PhoneWindowProps) => children;
