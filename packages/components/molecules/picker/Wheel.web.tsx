import { useEffect, useRef } from 'react';
import { primaryFontFamily, useStyledTheme } from '@talkvane/themes';
import type { WheelProps } from './item';

/** Lets one item be chosen out of many. */
export const Wheel = ({ items, value, onChange, label }: WheelProps) => {
  const { color } = useStyledTheme();
  const list = useRef<HTMLSelectElement>(null);

  // The keyboard goes into the list and back to where it came from.
  useEffect(() => {
    const before = document.activeElement;
    list.current?.focus();
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);

  return (
    <select
      ref={list}
      size={6}
      aria-label={label}
      value={items.findIndex((item) => item.value === value)}
      onChange={(event) => onChange(items[Number(event.target.value)].value)}
      style={{
        flex: 1,
        padding: 4,
        borderRadius: 8,
        borderColor: color.border,
        color: color.text,
        backgroundColor: color.background,
        fontFamily: primaryFontFamily.regular.fontFamily,
        fontSize: 16,
      }}
    >
      {/* Without it the browser marks the first item while none is chosen. */}
      <option value={-1} hidden />
      {items.map((item, index) => (
        <option key={item.value} value={index} style={{ padding: '8px 12px' }}>
          {item.title}
        </option>
      ))}
    </select>
  );
};
