import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native';
import { useSteadyActions } from '@talkvane/utils';
import { useEffect, useRef } from 'react';

/** For screens that move on after an answer, which can come when the student has left them. */
export const useLateSteps = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Acts on this screen, not on what the student has opened above it meanwhile. */
  const dispatchHere = (action: NavigationAction) => {
    if (!isOpen.current) return;
    navigation.dispatch({ ...action, source: key, target: navigation.getState()?.key });
  };
  return useSteadyActions({
    isStillOpen: () => isOpen.current,
    dispatchHere,
    goBack: () => dispatchHere(StackActions.pop()),
    /** Leaves this screen and the one below; the first of a stack always stays. */
    goBackTwo: () => dispatchHere(StackActions.pop(2)),
  });
};
