import { NavigationContext } from '@react-navigation/native';
import { isWebPlatform } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';

/** What a phone's back button does while this screen is in front; without it, the screen closes. */
export const useBackButton = (onBack: (() => void) | false) => {
  const navigation = useContext(NavigationContext);
  const isTaken = !!onBack && !isWebPlatform;
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isTaken) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      // Another screen may cover this one.
      if (navigation?.isFocused() === false) return false;
      if (latest.current) latest.current();
      return true;
    });
    return () => listener.remove();
  }, [isTaken, navigation, latest]);
};
