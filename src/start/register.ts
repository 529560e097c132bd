import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/**
 * Hands the root to the platform; a browser may first wait for something. Android knows the root by
 * a name of its own, see app.config.ts.
 */
export const register = (root: ComponentType, waitInBrowser?: () => Promise<unknown>) => {
  if (Platform.OS === 'web' && waitInBrowser) {
    const waiting = waitInBrowser();
    // Drawing begins with this; read now, it doesn't keep the first page.
    require('react-dom/client');
    waiting.then(() => registerRootComponent(root));
  } else if (Platform.OS === 'android') AppRegistry.registerComponent('vtapp', () => root);
  else registerRootComponent(root);
};
