import {
  StackActions,
  useNavigation,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** For screens that move on after an answer, which can come when the student has left them. */
export const useWayBack = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const isStillOpen = useCallback(() => isOpen.current, []);
  /** Acts on this screen, not on what the student has opened above it meanwhile. */
  const dispatchHere = useCallback(
    (action: NavigationAction) => {
      if (!isOpen.current) return;
      navigation.dispatch({ ...action, source: key, target: navigation.getState()?.key });
    },
    [navigation, key],
  );
  /** Leaves this screen and the one below; the first of a stack always stays. */
  const goBackTwo = useCallback(() => dispatchHere(StackActions.pop(2)), [dispatchHere]);
  return { isStillOpen, dispatchHere, goBackTwo };
};
