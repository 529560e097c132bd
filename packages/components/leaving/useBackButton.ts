import { NavigationContext } from '@react-navigation/native';
import { isWebPlatform } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Calls `onBack` for Android's back button while this screen is focused. False keeps the default effect. */
export const useBackButton = (onBack: (() => void) | false) => {
  const navigation = useContext(NavigationContext);
  const isHandled = !!onBack && !isWebPlatform;
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isHandled) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      // If another screen covers this one, that screen handles the button.
      if (navigation?.isFocused() === false) return false;
      if (latest.current) latest.current();
      return true;
    });
    return () => listener.remove();
  }, [isHandled, navigation, latest]);
};
