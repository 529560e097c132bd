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
  /**
   * Whether the modal is a menu, which accepts presses at once. A menu opens beside the tapped element, so a
   * double tap can't hit it.
   */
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
      // By default, opening a modal on an iPhone in landscape would rotate the app to portrait.
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      onRequestClose={isWebPlatform ? undefined : () => onClose?.()}
      {...rest}
    >
      {/* Blocks the second tap of a double tap, both after the modal has opened and while it fades out. */}
      <TapGuard resetKey={isOpen && !isMenu} style={styles.fill}>
        {children}
      </TapGuard>
    </Modal>
  );
  if (Platform.OS !== 'android') return modal;
  return (
    <>
      {modal}
      {/* Also guards the page below, because taps on Android already reach it while the modal fades out. */}
      <TapGuardBelow resetKey={isOpen} />
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
