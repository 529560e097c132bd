import { ENVIRONMENT, reportError, storage, type Environment } from '@talkvane/platform';
import { parseIfJson } from '@talkvane/utils';
import { atom, useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, useState } from 'react';

const STORAGE_KEY = 'ENVIRONMENT';

const isEnvironment = (stored: unknown): stored is Environment =>
  stored === ENVIRONMENT.STG || stored === ENVIRONMENT.PROD;

const atStart = parseIfJson(storage.peek(STORAGE_KEY) ?? '');

export const environmentAtom = atom<Environment>(
  isEnvironment(atStart) ? atStart : ENVIRONMENT.PROD,
);

/**
 * Mirrors a state cell into the device's storage while the caller is mounted. The third value tells
 * whether the stored one has been read.
 */
export const usePersistAtom = <T extends string>(
  key: string,
  cell: PrimitiveAtom<T>,
  defaultValue: T,
  isValue: (stored: unknown) => stored is T,
) => {
  const [value, setValue] = useAtom(cell);
  const [isRead, setIsRead] = useState(() => storage.peek(key) !== undefined);

  // The read must be asked for before the first write, or it would find what that one left.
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

/** The environment and its setter; undefined until the stored choice has been read. */
export const usePersistEnvironment = () => {
  const [environment, setEnvironment, isRead] = usePersistAtom(
    STORAGE_KEY,
    environmentAtom,
    ENVIRONMENT.PROD,
    isEnvironment,
  );
  return [isRead ? environment : undefined, setEnvironment] as const;
};
