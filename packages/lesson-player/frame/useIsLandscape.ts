import { useWindowDimensions } from 'react-native';
import { SizeBreakpoint } from '@talkvane/themes';

/** Whether a picture stands better beside what belongs to it than above: on desks and turned phones. */
export const useIsLandscape = () => {
  const { width, height } = useWindowDimensions();
  return width >= SizeBreakpoint.MD && width > 1.2 * height;
};
