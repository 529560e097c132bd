import { useFocusEffect } from '@react-navigation/native';
import { isWebPlatform } from '@talkvane/themes';
import { useCallback, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** What a phone's back button does while this screen is in front; without it, the screen closes. */
export const useBackButton = (onBack: (() => void) | false) => {
  const isTaken = !!onBack && !isWebPlatform;
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useFocusEffect(
    useCallback(() => {
      if (!isTaken) return;
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        if (latest.current) latest.current();
        return true;
      });
      return () => listener.remove();
    }, [isTaken]),
  );
};
