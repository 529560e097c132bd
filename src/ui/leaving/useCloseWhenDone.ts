import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Closes the screen once `isDone` is true and the screen is focused. If the student has opened another screen
 * above it, waits until they return.
 */
export const useCloseWhenDone = (isDone: boolean, onClose?: () => void) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const close = useEffectEvent(() => {
    onClose?.();
    navigation.goBack();
  });
  useEffect(() => {
    if (isDone && isFocused) close();
  }, [isDone, isFocused]);
};
