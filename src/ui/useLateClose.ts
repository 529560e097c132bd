import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

/**
 * Closes the screen after an answer that may come late: what the student has opened above it
 * meanwhile stays, and the way back from there leads past this screen.
 */
export const useLateClose = () => {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (isOver && isInFront) navigation.goBack();
  }, [isOver, isInFront, navigation]);
  return useCallback(() => setIsOver(true), []);
};
