import { GAMIFICATION_DEFAULT_TOP_QUALIFY } from '../game';
import { useGameData } from '../GamificationProvider';

/** The number of ranks at the top of a leader board that are promoted to the next league. */
export const usePromotedRankCount = () => {
  const { settings } = useGameData();
  return settings?.promotionZoneIndex || GAMIFICATION_DEFAULT_TOP_QUALIFY;
};
