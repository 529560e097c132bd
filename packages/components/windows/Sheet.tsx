import { useContext, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { corner, shadow, space, useStyledTheme } from '@talkvane/themes';
import { Overlay } from './Overlay';
import { WindowHeader } from './WindowHeader';

export type SheetProps = {
  isOpen: boolean;
  /** Asks the owner to clear `isOpen`. */
  onClose: () => void;
  title: string;
  children: ReactNode;
};

/** Choices and details that rise from the lower edge over the page that they belong to. */
export const Sheet = ({ isOpen, onClose, title, children }: SheetProps) => {
  const { color } = useStyledTheme();
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <Overlay isOpen={isOpen} onClose={onClose} label={title} place={styles.place}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.sheet, { backgroundColor: color.background }]}
        contentContainerStyle={[styles.content, { paddingBottom: space.l + (insets?.bottom ?? 0) }]}
      >
        <WindowHeader title={title} onClose={onClose} />
        {children}
      </ScrollView>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'flex-end', paddingTop: 60 },
  sheet: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 560,
    borderTopLeftRadius: corner.sheet,
    borderTopRightRadius: corner.sheet,
    ...shadow.raised,
  },
  content: { padding: space.l, paddingTop: space.s, gap: space.m },
});
