import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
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
  /** Leaves this screen and the one below; the first of a stack always stays. */
  const goBackTwo = useCallback(() => {
    if (!isOpen.current) return;
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...StackActions.pop(2), source: key, target });
  }, [navigation, key]);
  return { isStillOpen, goBackTwo };
};
