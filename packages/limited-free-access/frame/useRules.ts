import { useState } from 'react';

/**
 * Which fields a form marks: none before the first try, then those whose rule fails as they stand.
 * `check` tells whether all hold.
 */
export const useRules = <Field extends string>(rules: Record<Field, boolean>) => {
  const [isChecked, setIsChecked] = useState(false);
  const check = () => {
    setIsChecked(true);
    return Object.values(rules).every(Boolean);
  };
  const fails = (field: Field) => isChecked && !rules[field];
  return { check, fails };
};
