import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Holds what neither fingers nor a screen reader can get to. */
export const Unreachable = ({ children }: { children: ReactNode }) => (
  <View
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    pointerEvents="none"
  >
    {children}
  </View>
);
