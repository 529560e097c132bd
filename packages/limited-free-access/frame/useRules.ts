import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { announce } from '@talkvane/platform';

type Focusable = { focus: () => void } | null;

/**
 * Which fields a form marks: none before the first try, then those whose rule fails as they stand.
 * `check` tells whether all hold, and leads to the first field that has to be filled in.
 */
export const useRules = <Field extends string>(rules: Record<Field, boolean>) => {
  const { t } = useTranslation();
  const [isChecked, setIsChecked] = useState(false);
  const fields = useRef<Partial<Record<Field, Focusable>>>({});
  const focus = (field: Field) => fields.current[field]?.focus();
  const check = () => {
    setIsChecked(true);
    const failing = (Object.keys(rules) as Field[]).find((field) => !rules[field]);
    if (!failing) return true;
    announce(t('preferences.editProfile.error.title'));
    focus(failing);
    return false;
  };
  /** For the field that a rule is about. */
  const ruled = (field: Field) => ({
    error: isChecked && !rules[field],
    ref: (element: Focusable) => {
      fields.current[field] = element;
    },
  });
  return { check, focus, ruled };
};
