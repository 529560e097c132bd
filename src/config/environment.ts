import { ENVIRONMENT, reportError, storage, type Environment } from '@talkvane/platform';
import { parseIfJson } from '@talkvane/utils';
import { atom, useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, useState } from 'react';

const STORAGE_KEY = 'ENVIRONMENT';

const isEnvironment = (stored: unknown): stored is Environment =>
  stored === ENVIRONMENT.STG || stored === ENVIRONMENT.PROD;

const storedEnvironment = parseIfJson(storage.peek(STORAGE_KEY) ?? '');

export const environmentAtom = atom<Environment>(
  isEnvironment(storedEnvironment) ? storedEnvironment : ENVIRONMENT.PROD,
);

/**
 * Like `useAtom`, but also stores the value on the device. The third element of the result is true once the
 * stored value has been read.
 */
export const usePersistAtom = <T extends string>(
  key: string,
  persistedAtom: PrimitiveAtom<T>,
  defaultValue: T,
  isValue: (stored: unknown) => stored is T,
) => {
  const [value, setValue] = useAtom(persistedAtom);
  const [isRead, setIsRead] = useState(() => storage.peek(key) !== undefined);

  // This effect must come first. The next one writes the default value, which would otherwise replace the
  // stored value before it is read.
  useEffect(() => {
    storage
      .getItem(key)
      .then((text) => {
        const stored = parseIfJson(text ?? '');
        setValue(isValue(stored) ? stored : defaultValue);
      })
      .catch((error) => reportError(error, { key }))
      .finally(() => setIsRead(true));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- read once
  }, []);

  useEffect(() => {
    const written = value ? storage.setItem(key, JSON.stringify(value)) : storage.removeItem(key);
    written.catch(() => {});
  }, [key, value]);

  return [value, setValue, isRead] as const;
};

/** The environment and its setter. The environment is `undefined` until the stored one has been read. */
export const usePersistEnvironment = () => {
  const [environment, setEnvironment, isRead] = usePersistAtom(
    STORAGE_KEY,
    environmentAtom,
    ENVIRONMENT.PROD,
    isEnvironment,
  );
  return [isRead ? environment : undefined, setEnvironment] as const;
};
