import { useMemo } from 'react';

/**
 * The same record for as long as its fields are the same, so that the readers of a context are drawn
 * again only for what changed. The names of the fields must stay.
 */
export const useSteady = <Fields extends object>(fields: Fields): Fields =>
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- each field is one
  useMemo(() => fields, Object.values(fields));
