import { useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View, type ViewStyle } from 'react-native';
import { useToolkitTheme } from '@talkvane/themes';
import { OutOfToastReach } from '../toasts/reach';
import { anyOrientation } from './orientations';
import { useFirstFocus } from './use-first-focus';

type OverlayProps = {
  isOpen: boolean;
  onClose: () => void;
  label: string;
  place: Pick<ViewStyle, 'alignItems' | 'justifyContent' | 'padding' | 'paddingTop'>;
  children: ReactNode;
};

const Content = ({ children }: { children: ReactNode }) => {
  const box = useRef<View>(null);
  useFirstFocus(box);
  return (
    <View ref={box} pointerEvents="box-none" style={styles.content}>
      <OutOfToastReach>{children}</OutOfToastReach>
    </View>
  );
};

/**
 * The one ground that sheets and dialogs stand on. A tap beside them, Escape and the back button
 * close them; the keyboard stays inside and returns to where it was.
 */
export const Overlay = ({ isOpen, onClose, label, place, children }: OverlayProps) => {
  const { colors } = useToolkitTheme();
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      supportedOrientations={anyOrientation}
      // Also where less motion is asked for: nothing moves, and in the browser a window that opens
      // without it keeps neither its role nor the keyboard.
      animationType="fade"
      onRequestClose={onClose}
      aria-label={label}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {/* No button: readers and keyboards have one inside. */}
        <View
          aria-hidden
          onStartShouldSetResponder={() => true}
          onResponderRelease={onClose}
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.backdrop }]}
        />
        {/* A view of its own: the room for the keyboard replaces the lower padding. */}
        <View pointerEvents="box-none" style={[styles.fill, place]}>
          <Content>{children}</Content>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { width: '100%', maxHeight: '100%', alignItems: 'center' },
});
