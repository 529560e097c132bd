import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native';
import { useStableCallbacks } from '@talkvane/utils';
import { useEffect, useRef } from 'react';

/**
 * Navigation for screens that navigate after a response. By then, the student may have left the screen, or
 * opened another one above it.
 */
export const useScopedNavigation = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Applies an action to this screen, even if the student has opened another one above it. */
  const dispatchHere = (action: NavigationAction) => {
    if (!isOpen.current) return;
    navigation.dispatch({ ...action, source: key, target: navigation.getState()?.key });
  };
  return useStableCallbacks({
    isStillOpen: () => isOpen.current,
    dispatchHere,
    goBack: () => dispatchHere(StackActions.pop()),
    /** Closes this screen and the previous one. The first screen of a stack always stays. */
    goBackTwo: () => dispatchHere(StackActions.pop(2)),
  });
};
