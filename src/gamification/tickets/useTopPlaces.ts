import { GAMIFICATION_DEFAULT_TOP_QUALIFY } from '../game';
import { useStanding } from '../GamificationProvider';

/** The number of places at the top of a leader board that are promoted to the next league. */
export const useTopPlaces = () => {
  const { settings } = useStanding();
  return settings?.promotionZoneIndex || GAMIFICATION_DEFAULT_TOP_QUALIFY;
};
