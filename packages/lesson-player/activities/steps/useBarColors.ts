import { useColors } from '../../provider';

/** The colours of a sound's bar that stands on a band. */
export const useBarColors = () => {
  const colors = useColors();
  return {
    barContainerColor: colors.primaryOpacity,
    activeColor: colors.onPrimary,
    inactiveColor: colors.onPrimary,
  };
};
