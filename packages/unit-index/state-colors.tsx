import type { VTTextProps } from '@talkvane/components';
import type { LevelUnitState } from '@talkvane/services';
import { useStyledTheme } from '@talkvane/themes';
import type { ColorValue } from 'react-native';
import { OneLine } from './OneLine';

export type CardState = LevelUnitState | 'loading';

/** Text color of a level or unit in this state. */
export const useStateColor = (state?: CardState, fallback?: ColorValue): ColorValue | undefined => {
  const { color } = useStyledTheme();
  if (!state) return undefined;
  if (state === 'current') return color.primary;
  return state === 'blocked' ? color.dark3 : (fallback ?? color.black);
};

type Props = Omit<VTTextProps, 'color'> & { state?: CardState; fontColor?: ColorValue };

export const CardText = ({ state, fontColor, ...text }: Props) => (
  <OneLine color={useStateColor(state, fontColor)} {...text} />
);
