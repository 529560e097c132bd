import { isWebPlatform } from '@talkvane/themes';
import { Modal, Platform, StyleSheet, type ModalProps } from 'react-native';
import { useEscape } from '../controls/useDialogFocus';
import { useBrowserBack } from '../leaving/useBrowserBack';
import { useIsScreenFocused } from '../leaving/useIsScreenFocused';
import { TapGuard, TapGuardBelow } from '../timing/TapGuard';

type BaseModalProps = Omit<ModalProps, 'visible' | 'onRequestClose'> & {
  isOpen?: boolean;
  /** Called on Escape, and for the Back button of phones and browsers. */
  onClose?: () => void;
  /** Turns off the guard against double taps, because a menu doesn't open where the student has tapped. */
  isMenu?: boolean;
};

/** The base of all modals. Hidden while another screen covers the page, such as after a push notification. */
export const BaseModal = ({
  isOpen: isRequested = true,
  onClose,
  isMenu,
  children,
  ...rest
}: BaseModalProps) => {
  const isOpen = useIsScreenFocused() && isRequested;
  useBrowserBack(isRequested, onClose);
  useEscape(isOpen, onClose);
  const modal = (
    <Modal
      visible={isOpen}
      transparent
      // Lets the modal extend behind the status bar, like the page.
      statusBarTranslucent
      // By default, a modal rotates an iPhone in landscape to portrait.
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      onRequestClose={isWebPlatform ? undefined : () => onClose?.()}
      {...rest}
    >
      {/* Also blocks presses while the modal fades out, so that a double tap doesn't hit the page below. */}
      <TapGuard resetKey={isOpen && !isMenu} style={styles.fill}>
        {children}
      </TapGuard>
    </Modal>
  );
  if (Platform.OS !== 'android') return modal;
  return (
    <>
      {modal}
      {/* On Android, a closed modal lets presses through to the page while it fades out. */}
      <TapGuardBelow resetKey={isOpen} />
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
