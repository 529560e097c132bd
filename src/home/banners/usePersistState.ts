import { reportError, storage } from '@talkvane/platform';
import { useEffect, useState } from 'react';

const valueOf = (text: string | null) => (text ? JSON.parse(text) : null);

/** State that the device remembers; null when it has nothing. What is falsy is forgotten. */
export const usePersistState = <Value>(key: string, initialValue?: Value) => {
  const [value, setValue] = useState<Value | null | undefined>(() => {
    // Browsers read at once, so that nothing on the page moves later.
    const text = storage.peek(key);
    try {
      return text === undefined ? initialValue : valueOf(text);
    } catch {
      // The reading below reports what fails.
      return undefined;
    }
  });

  useEffect(() => {
    let isWanted = true;
    storage
      .getItem(key)
      .then((text) => isWanted && setValue(valueOf(text)))
      .catch(reportError);
    return () => {
      isWanted = false;
    };
  }, [key]);

  const keepValue = (next: Value | null) => {
    setValue(next);
    const done = next ? storage.setItem(key, JSON.stringify(next)) : storage.removeItem(key);
    done.catch(reportError);
  };
  return [value, keepValue] as const;
};
