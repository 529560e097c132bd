import { Icon, type IconProps } from './Icon';

/** Maps React Native Paper's icon names to the app's, because the app doesn't ship Paper's icon font. */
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

type PaperIconProps = { name: string; color?: string; size: number };

export const PaperIcon = ({ name, color, size }: PaperIconProps) => (
  // Scales the icon down, because the app's icons fill their square, while React Native Paper's have a
  // margin.
  <Icon {...(names[name] ?? { name })} color={color} size={size * 0.8} />
);
