import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Registers the root component. Android uses its own name for it, see app.config.ts. */
export const register = (root: ComponentType, _waitInBrowser?: () => Promise<unknown>) => {
  if (Platform.OS === 'android') AppRegistry.registerComponent('vtapp', () => root);
  else registerRootComponent(root);
};
