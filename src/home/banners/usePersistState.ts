import { reportError, storage } from '@talkvane/platform';
import { useEffect, useState } from 'react';

const parseValue = (text: string | null) => (text ? JSON.parse(text) : null);

/** State that is stored on the device. It is `null` if nothing is stored. A falsy value removes the entry. */
export const usePersistState = <Value>(key: string, initialValue?: Value) => {
  const [{ value, readKey }, setState] = useState<{ value?: Value | null; readKey?: string }>(
    () => {
      // Reads synchronously in browsers, so that the layout doesn't shift after the first render.
      const text = storage.peek(key);
      try {
        return { value: text === undefined ? initialValue : parseValue(text) };
      } catch {
        // The stored value is malformed. The effect below reads it again, and reports the error.
        return {};
      }
    },
  );

  useEffect(() => {
    let isCurrent = true;
    storage
      .getItem(key)
      .then((text) => isCurrent && setState({ value: parseValue(text), readKey: key }))
      .catch(reportError);
    return () => {
      isCurrent = false;
    };
  }, [key]);

  // Writes only after the stored value has been read, otherwise the initial value would replace it.
  useEffect(() => {
    if (readKey !== key) return;
    const done = value ? storage.setItem(key, JSON.stringify(value)) : storage.removeItem(key);
    done.catch(reportError);
  }, [key, readKey, value]);

  const setValue = (next: Value | null) => setState((last) => ({ ...last, value: next }));
  return [value, setValue] as const;
};
