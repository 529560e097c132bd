import { Icon, type IconProps } from './Icon';

/** The toolkit asks for its signs by the names of its own icon font, which we leave at home. */
const names: Record<string, Pick<IconProps, 'name' | 'type'>> = {
  'checkbox-marked': { name: 'check-square', type: 'solid' },
  'checkbox-blank-outline': { name: 'square' },
  'chevron-down': { name: 'chevron-down' },
  'chevron-up': { name: 'chevron-up' },
  close: { name: 'times' },
  'close-circle': { name: 'times' },
  'dots-horizontal': { name: 'ellipsis-v' },
  'dots-vertical': { name: 'ellipsis-v' },
  'eye-off': { name: 'eye-slash' },
  magnify: { name: 'search' },
  'menu-down': { name: 'caret-down' },
  'menu-up': { name: 'caret-up' },
  'minus-box': { name: 'minus' },
};

type ToolkitIconProps = { name: string; color?: string; size: number };

export const ToolkitIcon = ({ name, color, size }: ToolkitIconProps) => (
  // The toolkit's own signs leave a margin in their square; ours fill it.
  <Icon {...(names[name] ?? { name })} color={color} size={size * 0.8} />
);
