import { useState } from 'react';
import { useDidUpdateEffect } from '@talkvane/components';
import { useLessonContext } from '../provider';

export const SWAP_MS = 1200;

/** The text or its translation, by the lesson's translation button. Changes while skeleton bars hide it. */
export const useSwappedText = (text = '', translation?: string) => {
  const { translationActive } = useLessonContext();
  const wanted = (translationActive && translation) || text;
  const [shown, setShown] = useState(wanted);

  useDidUpdateEffect(() => {
    if (!translation) return;
    const timer = setTimeout(() => setShown(wanted), SWAP_MS / 2);
    return () => clearTimeout(timer);
  }, [translationActive, text, translation]);

  return translation ? shown : text;
};
