import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const SETTLE_MS = 120;

/**
 * A page under what stood in for it, until it stands: what glides in would leave its place empty. It can
 * be pressed and read at once.
 */
export const Unveiled = ({ veil, children }: { veil: ReactNode; children: ReactNode }) => {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSettled, SETTLE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      {children}
      {!isSettled && (
        <View
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        >
          {veil}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
