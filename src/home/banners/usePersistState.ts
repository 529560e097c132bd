import { reportError, storage } from '@talkvane/platform';
import { useEffect, useState } from 'react';

const valueOf = (text: string | null) => (text ? JSON.parse(text) : null);

/** State that the device remembers; null when it has nothing. What is falsy is forgotten. */
export const usePersistState = <Value>(key: string, initialValue?: Value) => {
  const [{ value, readKey }, setState] = useState<{ value?: Value | null; readKey?: string }>(
    () => {
      // Browsers read at once, so that nothing on the page moves later.
      const text = storage.peek(key);
      try {
        return { value: text === undefined ? initialValue : valueOf(text) };
      } catch {
        // The reading below reports what fails.
        return {};
      }
    },
  );

  useEffect(() => {
    let isWanted = true;
    storage
      .getItem(key)
      .then((text) => isWanted && setState({ value: valueOf(text), readKey: key }))
      .catch(reportError);
    return () => {
      isWanted = false;
    };
  }, [key]);

  // Nothing is written before it is known what was there.
  useEffect(() => {
    if (readKey !== key) return;
    const done = value ? storage.setItem(key, JSON.stringify(value)) : storage.removeItem(key);
    done.catch(reportError);
  }, [key, readKey, value]);

  const setValue = (next: Value | null) => setState((last) => ({ ...last, value: next }));
  return [value, setValue] as const;
};
