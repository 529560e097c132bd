import { useLayoutEffect, useMemo, useRef, useState } from 'react';

/**
 * Returns the same object until a field changes, so that a context's consumers don't re-render needlessly.
 * The object must always have the same fields.
 */
export const useShallowMemo = <Fields extends object>(fields: Fields): Fields =>
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- each field is one
  useMemo(() => fields, Object.values(fields));

/**
 * Returns a ref with the latest value. Callbacks can read it without being created again when the value
 * changes.
 */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};

type Actions = Record<string, (...args: never[]) => unknown>;

/** Returns functions that stay the same across renders, and always call the latest version of each action. */
export const useStableCallbacks = <Given extends Actions>(actions: Given): Given => {
  const latest = useLatest(actions);
  const [callbacks] = useState(
    () =>
      Object.fromEntries(
        Object.keys(actions).map((name) => [
          name,
          (...args: never[]) => latest.current[name](...args),
        ]),
      ) as Given,
  );
  return callbacks;
};
