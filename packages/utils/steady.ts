import { useLayoutEffect, useMemo, useRef, useState } from 'react';

/**
 * The same record for as long as its fields are the same, so that the readers of a context are drawn
 * again only for what changed. The names of the fields must stay.
 */
export const useSteady = <Fields extends object>(fields: Fields): Fields =>
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- each field is one
  useMemo(() => fields, Object.values(fields));

/** The newest value for calls that come later, without making anything new when it changes. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};

type Actions = Record<string, (...args: never[]) => unknown>;

/** Functions that stay the same for the component's life, and do what the latest draw gave. */
export const useSteadyActions = <Given extends Actions>(actions: Given): Given => {
  const latest = useLatest(actions);
  const [steady] = useState(
    () =>
      Object.fromEntries(
        Object.keys(actions).map((name) => [
          name,
          (...args: never[]) => latest.current[name](...args),
        ]),
      ) as Given,
  );
  return steady;
};
