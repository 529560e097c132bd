import { isWebPlatform } from '@talkvane/themes';
import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Portal } from 'react-native-paper';
import { mayBeDoubleTap, trackPageChange } from './double-taps';

/** New content ignores presses for this time: longer than a double tap, but too short for reading. */
const GUARD_MS = 300;

type TapGuardProps = ComponentProps<typeof View> & {
  /** Each new value starts the guard again. If the first one is false or empty, there is no guard yet. */
  resetKey?: string | boolean;
};

/** Keeps the focus in browsers, where a press would take it away from the content that has just opened. */
const keepFocusOnPress = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;

/**
 * Ignores presses for a moment after its content appears, because the second tap of a double tap was meant
 * for the previous content. Use it around questions, and around content that replaces a button. In browsers,
 * it only guards content that appears late.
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

/** A `TapGuard` for the whole page below a menu, modal or toast that has just closed. */
export const TapGuardBelow = ({ resetKey }: Pick<TapGuardProps, 'resetKey'>) => (
  <Portal>
    <TapGuard resetKey={resetKey} pointerEvents="box-none" style={StyleSheet.absoluteFill} />
  </Portal>
);

const GuardedPage = ({ page, children }: { page: string; children: ReactNode }) => {
  // The first page needs no guard, because nothing was pressed before it.
  const [first] = useState(page);
  useEffect(trackPageChange, [page]);
  // Doesn't guard pages in browsers, where the guard would also block scrolling by touch.
  return (
    <TapGuard resetKey={!isWebPlatform && page !== first && page} style={styles.fill}>
      {children}
    </TapGuard>
  );
};

type Stack = { state: { index: number; routes: { key: string }[] }; children: ReactNode };

/**
 * The `layout` of a stack navigator that guards each new screen against double taps. New screens react to
 * presses at once, on Android even while the previous screen is still closing.
 */
export const tapGuardLayout = ({ state, children }: Stack) => (
  <GuardedPage page={state.routes[state.index].key}>{children}</GuardedPage>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Also blocks presses in a modal that fades out. Without `pointerEvents`, they would reach the page below.
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
