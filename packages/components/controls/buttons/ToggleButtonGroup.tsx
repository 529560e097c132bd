import {
  Children,
  cloneElement,
  isValidElement,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { View, type ViewProps } from 'react-native';
import { ToggleButton, type ToggleButtonProps } from './ToggleButton';

type ToggleButtonElement = ReactElement<ToggleButtonProps>;

/** Replaces each `ToggleButton` among the children, at any depth, with the result of `transform`. */
export const renderGroup = (
  children: ReactNode,
  transform: (member: ToggleButtonElement) => ReactNode,
): ReactNode => {
  const mapped = Children.map(children, (child) => {
    if (!isValidElement<{ children?: ReactNode }>(child)) return child;
    const inner = child.props.children;
    if (typeof inner === 'function') return child;
    if (inner) return cloneElement(child, undefined, renderGroup(inner, transform));
    return child.type === ToggleButton ? transform(child as ToggleButtonElement) : child;
  });
  // Returns a single child without an array, because some wrapper components accept only one child.
  return mapped?.length === 1 ? mapped[0] : mapped;
};

const getInitialSelection = <Value,>(
  value: Value | Value[] | undefined,
  multiple: boolean,
): Value[] => {
  if (Array.isArray(value)) return multiple ? value : value.slice(0, 1);
  return value ? [value] : [];
};

type ToggleButtonGroupProps<Value> = Pick<ViewProps, 'style' | 'onLayout'> & {
  children?: ReactNode;
  multiple?: boolean;
  /** The initial selection. The group keeps its own state from then on. */
  value?: Value | Value[];
  onChange?: (selection: Value[]) => void;
  accessibilityLabel?: string;
};

/** Combines all toggle buttons inside it into one selection. */
export const ToggleButtonGroup = <Value,>({
  children,
  multiple = false,
  value,
  onChange,
  ...view
}: ToggleButtonGroupProps<Value>) => {
  const [selection, setSelection] = useState(() => getInitialSelection(value, multiple));

  const press = (pressed: Value) => {
    const others = multiple ? selection.filter((selected) => selected !== pressed) : [];
    const wasSelected = multiple ? selection.includes(pressed) : selection[0] === pressed;
    const next = wasSelected ? others : [...others, pressed];
    setSelection(next);
    onChange?.(next);
  };

  return (
    <View role={multiple ? 'group' : 'radiogroup'} {...view}>
      {renderGroup(children, (member) =>
        cloneElement(member, {
          accessibilityRole: multiple ? 'checkbox' : 'radio',
          selected: selection.includes(member.props.value as Value),
          onChange: (pressed: unknown) => {
            member.props.onChange?.(pressed);
            press(pressed as Value);
          },
        }),
      )}
    </View>
  );
};
