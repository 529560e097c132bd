import { useImperativeHandle, useLayoutEffect, useRef, type RefAttributes } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

/** Fits a field's height to its text in browsers without `field-sizing`. */
export const useAutoGrow = ({ ref, value }: TextInputProps & RefAttributes<TextInputInstance>) => {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current!, []);
  useLayoutEffect(() => {
    if (CSS.supports('field-sizing', 'content')) return;
    // In browsers, a field's ref is its DOM element.
    const area = field.current as unknown as HTMLTextAreaElement;
    area.style.height = '0';
    area.style.height = `${area.scrollHeight + area.offsetHeight - area.clientHeight}px`;
  }, [value]);
  return field;
};
