import { useState } from 'react';
import { useDidUpdateEffect } from '@talkvane/components';
import { useLessonContext } from '../provider';

export const SWITCH_MS = 1200;

/** Returns the text or its translation, depending on the lesson's translation button. */
export const useTranslatedText = (text = '', translation?: string) => {
  const { translationActive } = useLessonContext();
  const target = (translationActive && translation) || text;
  const [shown, setShown] = useState(target);

  useDidUpdateEffect(() => {
    if (!translation) return;
    // Changes the text in the middle of the animation, while skeleton bars cover it.
    const timer = setTimeout(() => setShown(target), SWITCH_MS / 2);
    return () => clearTimeout(timer);
  }, [translationActive, text, translation]);

  return translation ? shown : text;
};
