import { useNavigation } from '@react-navigation/native';
import { usePreventLeaving } from '@talkvane/components';

/**
 * Disables going back after the account was created. The forms would create it again, and leaving would skip
 * the choice of a level.
 */
export const useDisableGoBack = () => {
  const navigation = useNavigation();
  usePreventLeaving(true, (action) => {
    // The swipe gesture of iOS dispatches `POP`.
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action);
  });
};
