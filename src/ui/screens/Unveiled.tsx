import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const SETTLE_MS = 120;

/**
 * A page under what stood in for it, until it stands: labels measure themselves first and lie across
 * their frames meanwhile, and what glides in leaves its place empty.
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
