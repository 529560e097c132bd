import { isWebPlatform } from '@talkvane/themes';

/** In the browser only buttons hear the space bar, which check boxes and radio buttons need too. */
export const pressedBySpace = (onPress: (() => void) | undefined) =>
  isWebPlatform && {
    onKeyDownCapture: (event: { key: string; repeat?: boolean; preventDefault: () => void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!event.repeat) onPress?.();
    },
  };
