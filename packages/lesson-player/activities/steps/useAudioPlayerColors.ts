import { useColors } from '../../provider';

/** The colors of an audio player on a band in the brand color. */
export const useAudioPlayerColors = () => {
  const colors = useColors();
  return {
    barContainerColor: colors.primaryOpacity,
    activeColor: colors.onPrimary,
    inactiveColor: colors.onPrimary,
  };
};
