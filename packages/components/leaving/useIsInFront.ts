import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether no other screen covers this one, which a push can bring about at any time. */
export const useIsInFront = () => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const ears = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, tell),
      );
      return () => ears.forEach((remove) => remove?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() !== false);
};
