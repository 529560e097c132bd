import { Dimensions } from 'react-native';
import { SizeBreakpoint } from '../pieces';

/** How much room a page has, by the window's width as it is now. */
export const useDevice = () => {
  const { width } = Dimensions.get('window');
  return {
    isMobile: width <= SizeBreakpoint.SM,
    isTablet: width > SizeBreakpoint.SM && width <= SizeBreakpoint.LG,
    isDesktop: width > SizeBreakpoint.LG,
  };
};
