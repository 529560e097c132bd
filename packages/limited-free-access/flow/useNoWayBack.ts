import { useNavigation } from '@react-navigation/native';
import { useHeldPage } from '@talkvane/components';

/**
 * For the pages after the account was made: the forms below would make it again, and who leaves
 * loses the choice of a level.
 */
export const useNoWayBack = () => {
  const navigation = useNavigation();
  useHeldPage(true, (action) => {
    // An iPhone's swipe pops.
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action);
  });
};
