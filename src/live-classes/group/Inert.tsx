import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Makes its children inaccessible to touches and screen readers. */
export const Inert = ({ children }: { children: ReactNode }) => (
  <View
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    pointerEvents="none"
  >
    {children}
  </View>
);
