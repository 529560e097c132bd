import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Hands the root to the phone. Android knows it by a name of its own, see app.config.ts. */
export const register = (root: ComponentType, _waitInBrowser?: () => Promise<unknown>) => {
  if (Platform.OS === 'android') AppRegistry.registerComponent('vtapp', () => root);
  else registerRootComponent(root);
};
