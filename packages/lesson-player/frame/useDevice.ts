import { Dimensions } from 'react-native';
import { SizeBreakpoint } from '../pieces';

/** The type of device by the window's width. Doesn't re-render when the width changes. */
export const useDevice = () => {
  const { width } = Dimensions.get('window');
  return {
    isMobile: width <= SizeBreakpoint.SM,
    isTablet: width > SizeBreakpoint.SM && width <= SizeBreakpoint.LG,
    isDesktop: width > SizeBreakpoint.LG,
  };
};
