import type { ImageSourcePropType } from 'react-native';
import { GamificationLastLeaderboardResult } from '../game';

const promoted: ImageSourcePropType = require('../../assets/images/gamification/bg-promoted-league.png');
const demoted: ImageSourcePropType = require('../../assets/images/gamification/bg-demoted-league.png');
const stayed: ImageSourcePropType = require('../../assets/images/gamification/bg-stay-league.png');

/** Keys of texts, of which the description may name the places that lead up a league (`top`). */
export type LeaderboardResultDisplay = {
  titleKey: string;
  descriptionKey: string;
  ctaKey: string;
  backgroundImage: ImageSourcePropType;
};

const display = (
  result: 'promoted' | 'demoted' | 'stayed',
  backgroundImage: ImageSourcePropType,
): LeaderboardResultDisplay => ({
  titleKey: `game.league.inactive.description.${result}Title`,
  descriptionKey: `game.league.inactive.description.${result}`,
  ctaKey: `game.league.inactive.description.${result}Cta`,
  backgroundImage,
});

/** What students read about the end of their last leader board, or that they are on none. */
export const getLeaderboardDataDisplay = (result: unknown): LeaderboardResultDisplay => {
  switch (result) {
    case GamificationLastLeaderboardResult.PROMOTED:
      return display('promoted', promoted);
    case GamificationLastLeaderboardResult.DEMOTED:
      return display('demoted', demoted);
    case GamificationLastLeaderboardResult.REMAINED:
      return display('stayed', stayed);
    default:
      return {
        titleKey: 'game.league.inactive.title',
        descriptionKey: 'game.league.inactive.description.message',
        ctaKey: 'game.league.inactive.cta',
        backgroundImage: {},
      };
  }
};
