import { createNavigationContainerRef } from '@react-navigation/native';
import type { AuthParams } from '../routes';

/** The navigation container, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<AuthParams>();
