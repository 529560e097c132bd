import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useBrowserBack } from './useBrowserBack';

/**
 * Holds every way out of a screen and tells `onLeave` of it. A browser's way back is held before its
 * step: taken back after it, a second press would already have left the app.
 */
export const useHeldPage = (isHeld: boolean, onLeave: (way: NavigationAction) => void) => {
  const { goBack } = useNavigation();
  useBrowserBack(isHeld, goBack);
  usePreventRemove(isHeld, ({ data }) => onLeave(data.action));
};
