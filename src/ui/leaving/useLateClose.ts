import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Closes the screen once it `isOver`, which may come late: what the student has opened above it
 * meanwhile stays, and the way back from there leads past this screen.
 */
export const useLateClose = (isOver: boolean, onClose?: () => void) => {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const close = useEffectEvent(() => {
    onClose?.();
    navigation.goBack();
  });
  useEffect(() => {
    if (isOver && isInFront) close();
  }, [isOver, isInFront]);
};
