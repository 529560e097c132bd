import { useState } from 'react';

/** The state of a text field, and whether it is valid. It counts as valid until its first change. */
export const useTextInput = (
  initialText?: string,
  validate?: (text: string) => boolean,
  onChange?: (text: string) => void,
) => {
  const [value, setValue] = useState(initialText);
  const [isValid, setIsValid] = useState(true);
  const onChangeText = (text: string) => {
    setValue(text);
    onChange?.(text);
    if (validate) setIsValid(validate(text));
  };
  return [{ value, onChangeText }, isValid] as const;
};
