import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Tells who hears the app what others see; what is being read comes first. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Phones don't read an alert or a status when it appears, so its texts are given here too. */
export const useAnnounced = (...texts: (string | false | null | undefined)[]) => {
  const text = texts.filter(Boolean).join('\n');
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
