import { useState } from 'react';

/** The state of a text field, and whether its text is valid. The initial text counts as valid. */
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
