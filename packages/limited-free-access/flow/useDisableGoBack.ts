import { useNavigation } from '@react-navigation/native';
import { isBackAction, usePreventLeaving } from '@talkvane/components';

/**
 * Prevents students from going back once their account exists. They would otherwise create it again, or skip
 * the choice of a level.
 */
export const useDisableGoBack = () => {
  const navigation = useNavigation();
  usePreventLeaving(true, (action) => {
    // The swipe gesture of iOS dispatches `POP`.
    if (!isBackAction(action) && action.type !== 'POP') navigation.dispatch(action);
  });
};
