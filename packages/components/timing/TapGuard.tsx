import { isWebPlatform } from '@talkvane/themes';
import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Portal } from 'react-native-paper';
import { mayBeDoubleTap, trackPageChange } from './double-taps';

/**
 * How long new content ignores presses: longer than a double tap takes, but not long enough to read the
 * content.
 */
const GUARD_MS = 300;

type TapGuardProps = ComponentProps<typeof View> & {
  /** A change of this value restarts the guard. Pass `false` at first if the initial content needs no guard. */
  resetKey?: string | boolean;
};

/** Keeps a blocked press from taking the focus away from the new content in browsers. */
const keepFocusOnPress = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;

/**
 * Ignores presses for a moment after its content appears. Otherwise, the second tap of a double tap would hit
 * the new content. Use it around questions, and around content that replaces a button.
 */
export const TapGuard = ({ resetKey = true, children, ...view }: TapGuardProps) => {
  const [guard, setGuard] = useState(() => ({ resetKey, isOver: !resetKey || !mayBeDoubleTap() }));
  if (guard.resetKey !== resetKey) setGuard({ resetKey, isOver: !mayBeDoubleTap() });
  const { isOver } = guard;
  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setGuard({ resetKey, isOver: true }), GUARD_MS);
    return () => clearTimeout(timer);
  }, [resetKey, isOver]);
  return (
    <View {...view}>
      {children}
      {/* `collapsable={false}`, because phones would otherwise leave out an empty view. */}
      {!isOver && <View {...keepFocusOnPress} collapsable={false} style={styles.cover} />}
    </View>
  );
};

/** Guards the whole page against double taps after a menu, modal or toast has closed. */
export const TapGuardBelow = ({ resetKey }: Pick<TapGuardProps, 'resetKey'>) => (
  <Portal>
    <TapGuard resetKey={resetKey} pointerEvents="box-none" style={StyleSheet.absoluteFill} />
  </Portal>
);

const GuardedPage = ({ page, children }: { page: string; children: ReactNode }) => {
  // The first page needs no guard, because nothing was pressed before it.
  const [first] = useState(page);
  useEffect(trackPageChange, [page]);
  // Only on phones, a new page ignores presses for a moment. In browsers, this would also prevent scrolling by
  // touch.
  return (
    <TapGuard resetKey={!isWebPlatform && page !== first && page} style={styles.fill}>
      {children}
    </TapGuard>
  );
};

type Stack = { state: { index: number; routes: { key: string }[] }; children: ReactNode };

/**
 * The `layout` of a stack navigator. Keeps a double tap that opens a screen from also pressing something on
 * it.
 */
export const tapGuardLayout = ({ state, children }: Stack) => (
  <GuardedPage page={state.routes[state.index].key}>{children}</GuardedPage>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Without `pointerEvents`, presses in a modal that fades out would reach the page behind it.
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
