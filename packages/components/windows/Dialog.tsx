import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { corner, shadow, space, useStyledTheme } from '@talkvane/themes';
import { BodyText } from '../base/BodyText';
import { Overlay } from './Overlay';
import { WindowHeader } from './WindowHeader';

export type DialogProps = {
  isOpen: boolean;
  /** Asks the owner to clear `isOpen`. */
  onClose: () => void;
  /** Without it the text names the dialog, and its buttons close it. */
  title?: string;
  text?: string;
  /** Names a dialog that brings a heading of its own. */
  label?: string;
  /** Its buttons, the main one first. */
  children?: ReactNode;
};

/** A question or a message in the middle of the screen. */
export const Dialog = ({
  isOpen,
  onClose,
  title,
  text,
  label = title ?? text ?? '',
  children,
}: DialogProps) => {
  const { color } = useStyledTheme();
  return (
    <Overlay isOpen={isOpen} onClose={onClose} label={label} place={styles.place}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.card, { backgroundColor: color.background }]}
        contentContainerStyle={[styles.content, !title && styles.untitled]}
      >
        {!!title && <WindowHeader title={title} onClose={onClose} />}
        {!!text && <BodyText>{text}</BodyText>}
        {children}
      </ScrollView>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: space.m },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 440,
    borderRadius: corner.card,
    ...shadow.raised,
  },
  untitled: { paddingTop: space.l },
  content: { padding: space.l, paddingTop: space.s, gap: space.m },
});
