import { useWindowDimensions } from 'react-native';

/** Whether a picture stands better beside what belongs to it than above: on desks and turned phones. */
export const useIsLandscape = () => {
  const { width, height } = useWindowDimensions();
  return width >= 560 && width > 1.2 * height;
};
