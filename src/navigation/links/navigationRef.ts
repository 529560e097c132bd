import { createNavigationContainerRef } from '@react-navigation/native';
import type { AuthParams } from '../routes';

/** The container, for what stands outside of every screen. */
export const navigationRef = createNavigationContainerRef<AuthParams>();
