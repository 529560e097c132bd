import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useBrowserBack } from './useBrowserBack';

/**
 * Whether the action comes from a Back button. Browsers that go back several pages at once dispatch `RESET`.
 */
export const isBackAction = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'RESET';

/** Prevents leaving a screen, and passes the blocked action to `onLeave`. */
export const usePreventLeaving = (
  isPrevented: boolean,
  onLeave: (action: NavigationAction) => void,
) => {
  const { goBack } = useNavigation();
  // Intercepts the browser's Back button before the page changes. `usePreventRemove` only restores the page
  // afterwards, so that a second press could leave the app.
  useBrowserBack(isPrevented, goBack);
  usePreventRemove(isPrevented, ({ data }) => onLeave(data.action));
};
