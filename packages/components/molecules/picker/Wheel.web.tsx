import { useEffect, useId, useRef, type CSSProperties, type KeyboardEvent } from 'react';
import { corner, rgba, space, textStyles, useStyledTheme } from '@talkvane/themes';
import type { WheelProps } from './item';

/** Letters typed within this time belong to one name. */
const NAME_MS = 800;
/** "Turkiye" finds "Türkiye". */
const withoutAccents = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/ı/g, 'i');

/**
 * Lets one item be chosen out of many. The browser's own list would be a bare field on phones, which
 * take no notice of its size.
 */
export const Wheel = ({ items, value, onChange, onDone, label }: WheelProps) => {
  const { color } = useStyledTheme();
  const id = useId();
  const list = useRef<HTMLDivElement>(null);
  const typed = useRef({ name: '', at: 0 });
  const chosen = items.findIndex((item) => item.value === value);

  // The keyboard goes into the list and back to where it came from.
  useEffect(() => {
    const before = document.activeElement;
    list.current?.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);
  useEffect(() => {
    list.current?.querySelector('[aria-selected=true]')?.scrollIntoView({ block: 'nearest' });
  }, [chosen]);

  const findTyped = (key: string) => {
    const { name, at } = typed.current;
    const begun = Date.now() - at < NAME_MS ? name : '';
    if (key.length > 1 || (key === ' ' && !begun)) return undefined;
    typed.current = { name: begun + withoutAccents(key), at: Date.now() };
    // "+57 (Colombia)" is found by its number and by its country.
    return items.findIndex(({ title }) =>
      ` ${withoutAccents(title).replace(/[+(]/g, ' ')}`.includes(` ${typed.current.name}`),
    );
  };
  const followKey = (event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const { key } = event;
    if (key === 'Enter') {
      // Its release would press the field that the focus goes back to.
      event.preventDefault();
      return onDone?.();
    }
    const places: Record<string, number> = {
      ArrowDown: Math.min(chosen + 1, items.length - 1),
      ArrowUp: Math.max(chosen - 1, 0),
      Home: 0,
      End: items.length - 1,
    };
    const next = places[key] ?? findTyped(key);
    if (next === undefined) return;
    event.preventDefault();
    if (items[next]) onChange(items[next].value);
  };

  const frame: CSSProperties = {
    flex: 1,
    overflowY: 'auto',
    // Around the chosen row there are others to be seen.
    scrollPaddingBlock: 60,
    padding: space.xs,
    border: `1px solid ${color.border}`,
    borderRadius: corner.field,
    // A shade at the lower edge tells of rows below; a white one at the end of them covers it.
    background: `linear-gradient(transparent, ${color.white}) bottom / 100% 48px no-repeat local,
      linear-gradient(transparent, ${rgba(color.black, 0.2)}) bottom / 100% 16px no-repeat`,
  };
  const row: CSSProperties = {
    fontFamily: textStyles.body.fontFamily,
    fontSize: textStyles.body.fontSize,
    lineHeight: 1.5,
    padding: space.s,
    borderRadius: corner.chip,
    color: color.text,
    cursor: 'pointer',
  };
  return (
    <div
      ref={list}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={chosen < 0 ? undefined : `${id}${chosen}`}
      onKeyDown={followKey}
      style={frame}
    >
      {items.map((item, index) => (
        <div
          key={item.value}
          id={`${id}${index}`}
          role="option"
          aria-selected={index === chosen}
          onClick={() => onChange(item.value)}
          style={
            index === chosen ? { ...row, color: color.white, backgroundColor: color.primary } : row
          }
        >
          {item.title}
        </div>
      ))}
    </div>
  );
};
