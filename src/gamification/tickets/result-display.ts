import type { ImageSourcePropType } from 'react-native';
import { GamificationLastLeaderboardResult } from '../game';

const promoted: ImageSourcePropType = require('../../assets/images/gamification/bg-promoted-league.png');
const demoted: ImageSourcePropType = require('../../assets/images/gamification/bg-demoted-league.png');
const stayed: ImageSourcePropType = require('../../assets/images/gamification/bg-stay-league.png');

/** Translation keys and the image for a leader board's result. */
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

/** Texts and image for the student's last result, or for a student without one. */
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
