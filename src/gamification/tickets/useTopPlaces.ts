import { useGamificationContext } from '../GamificationProvider';

/** How many places at the top of a leader board lead up a league. */
export const useTopPlaces = () => {
  const { settings, GAMIFICATION_DEFAULT_TOP_QUALIFY } = useGamificationContext();
  return settings?.promotionZoneIndex || GAMIFICATION_DEFAULT_TOP_QUALIFY;
};
