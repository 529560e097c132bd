import { isWebPlatform } from '@talkvane/themes';

const pressedBy = (key: string) => (onPress: (() => void) | undefined) =>
  isWebPlatform && {
    onKeyDownCapture: (event: { key: string; repeat?: boolean; preventDefault: () => void }) => {
      if (event.key !== key) return;
      event.preventDefault();
      if (!event.repeat) onPress?.();
    },
  };

/** In the browser only buttons hear the space bar, which check boxes, radio buttons and tabs need. */
export const pressedBySpace = pressedBy(' ');

/** A link that no address stands behind is deaf to the key that opens links. */
export const pressedByEnter = pressedBy('Enter');
