import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { announce } from '@talkvane/platform';

type Focusable = { focus: () => void } | null;

/**
 * Validates a form. `check` returns whether all rules pass, and focuses the first field that fails. Fields
 * show no errors before the first `check`.
 */
export const useFormValidation = <Field extends string>(rules: Record<Field, boolean>) => {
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
  const getFieldProps = (field: Field) => ({
    error: isChecked && !rules[field],
    ref: (element: Focusable) => {
      fields.current[field] = element;
    },
  });
  return { check, focus, getFieldProps };
};
