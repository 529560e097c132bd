import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

/**
 * Which fields a form marks: none before the first try, then those whose rule fails as they stand.
 * `check` tells whether all hold, and leads to the first field that has to be filled in.
 */
export const useRules = <Field extends string>(rules: Record<Field, boolean>) => {
  const [isChecked, setIsChecked] = useState(false);
  const inputs = useRef<Partial<Record<Field, TextInput | null>>>({});
  const focus = (field: Field) => inputs.current[field]?.focus();
  const check = () => {
    setIsChecked(true);
    const failing = (Object.keys(rules) as Field[]).find((field) => !rules[field]);
    if (failing) focus(failing);
    return !failing;
  };
  const fails = (field: Field) => isChecked && !rules[field];
  /** For the text field that a rule is about. */
  const ruled = (field: Field) => ({
    error: fails(field),
    ref: (input: TextInput | null) => {
      inputs.current[field] = input;
    },
  });
  return { check, fails, focus, ruled };
};
