import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useBrowserBack } from './useBrowserBack';

/**
 * Prevents leaving a screen, and passes the blocked action to `onLeave`. The browser's Back is blocked before
 * it takes effect. If it were only undone afterwards, a second press could leave the app.
 */
export const usePreventLeaving = (
  isPrevented: boolean,
  onLeave: (action: NavigationAction) => void,
) => {
  const { goBack } = useNavigation();
  useBrowserBack(isPrevented, goBack);
  usePreventRemove(isPrevented, ({ data }) => onLeave(data.action));
};
