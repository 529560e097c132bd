import { useEffect, useId, useRef, type CSSProperties, type KeyboardEvent } from 'react';
import { radii, rgba, space, textStyles, useStyledTheme } from '@talkvane/themes';
import type { WheelProps } from './item';

/** Letters that are typed within this time of each other form one search text. */
const TYPE_AHEAD_MS = 800;
/** Removes accents, so that "Turkiye" finds "Türkiye". */
const withoutAccents = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/ı/g, 'i');

/** A list with one selected item. Not a `<select size>`, which mobile browsers show as a closed menu. */
export const Wheel = ({ items, value, onChange, onDone, label }: WheelProps) => {
  const { color } = useStyledTheme();
  const id = useId();
  const list = useRef<HTMLDivElement>(null);
  const typed = useRef({ name: '', at: 0 });
  const selectedIndex = items.findIndex((item) => item.value === value);

  // Focuses the list on mount, and restores the focus on unmount.
  useEffect(() => {
    const previousFocus = document.activeElement;
    list.current?.focus({ preventScroll: true });
    return () => {
      if (previousFocus instanceof HTMLElement) previousFocus.focus();
    };
  }, []);
  useEffect(() => {
    list.current?.querySelector('[aria-selected=true]')?.scrollIntoView({ block: 'nearest' });
  }, [selectedIndex]);

  const findByTypeAhead = (key: string) => {
    const { name, at } = typed.current;
    const prefix = Date.now() - at < TYPE_AHEAD_MS ? name : '';
    if (key.length > 1 || (key === ' ' && !prefix)) return undefined;
    typed.current = { name: prefix + withoutAccents(key), at: Date.now() };
    // Finds "+57 (Colombia)" by "57" and by "Colombia".
    return items.findIndex(({ title }) =>
      ` ${withoutAccents(title).replace(/[+(]/g, ' ')}`.includes(` ${typed.current.name}`),
    );
  };
  const handleKeyDown = (event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const { key } = event;
    if (key === 'Enter') {
      // `onDone` closes the picker, and its field gets the focus back. Without `preventDefault`, the same key
      // press would open the picker again.
      event.preventDefault();
      return onDone?.();
    }
    const targetIndexes: Record<string, number> = {
      ArrowDown: Math.min(selectedIndex + 1, items.length - 1),
      ArrowUp: Math.max(selectedIndex - 1, 0),
      Home: 0,
      End: items.length - 1,
    };
    const next = targetIndexes[key] ?? findByTypeAhead(key);
    if (next === undefined) return;
    event.preventDefault();
    if (items[next]) onChange(items[next].value);
  };

  const listStyle: CSSProperties = {
    flex: 1,
    overflowY: 'auto',
    // Keeps the rows next to the selected one visible.
    scrollPaddingBlock: 60,
    padding: space.xs,
    border: `1px solid ${color.border}`,
    borderRadius: radii.field,
    // A shadow at the bottom edge shows that more rows follow. The white gradient scrolls with the rows, and
    // covers the shadow when the last row is visible.
    background: `linear-gradient(transparent, ${color.white}) bottom / 100% 48px no-repeat local,
      linear-gradient(transparent, ${rgba(color.black, 0.2)}) bottom / 100% 16px no-repeat`,
  };
  const rowStyle: CSSProperties = {
    fontFamily: textStyles.body.fontFamily,
    fontSize: textStyles.body.fontSize,
    lineHeight: 1.5,
    padding: space.s,
    borderRadius: radii.chip,
    color: color.text,
    cursor: 'pointer',
  };
  return (
    <div
      ref={list}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={selectedIndex < 0 ? undefined : `${id}${selectedIndex}`}
      onKeyDown={handleKeyDown}
      style={listStyle}
    >
      {items.map((item, index) => (
        <div
          key={item.value}
          id={`${id}${index}`}
          role="option"
          aria-selected={index === selectedIndex}
          onClick={() => onChange(item.value)}
          style={
            index === selectedIndex
              ? { ...rowStyle, color: color.white, backgroundColor: color.primary }
              : rowStyle
          }
        >
          {item.title}
        </div>
      ))}
    </div>
  );
};
