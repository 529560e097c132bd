import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Neither fingers nor a screen reader get to what is inside. */
export const Unreachable = ({ children }: { children: ReactNode }) => (
  <View
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    pointerEvents="none"
  >
    {children}
  </View>
);
