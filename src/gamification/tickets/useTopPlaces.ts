import { GAMIFICATION_DEFAULT_TOP_QUALIFY } from '../game';
import { useStanding } from '../GamificationProvider';

/** How many places at the top of a leader board lead up a league. */
export const useTopPlaces = () => {
  const { settings } = useStanding();
  return settings?.promotionZoneIndex || GAMIFICATION_DEFAULT_TOP_QUALIFY;
};
