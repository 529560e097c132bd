import { useConfigContext } from '../../config';
import { useProfileContext } from '../../session';
import { getGameImageUrl } from '../game';
import { useChallengeBadge } from '../GamificationProvider';
import { remainingTimeText } from '../league-card';

/** This week's badge, if there is one, and the time left to earn it. */
export const useWeeklyChallenge = () => {
  const { s3RootBucket } = useConfigContext().config;
  const { preferredLang } = useProfileContext().profile;
  const badge = useChallengeBadge();
  return {
    badge,
    badgeUrl: badge && getGameImageUrl(s3RootBucket, 'badges/highres', badge.uuid),
    remainingTime: remainingTimeText(badge?.remainingTimeMilliseconds, preferredLang),
  };
};
