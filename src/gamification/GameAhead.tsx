import { useConfigContext } from '../config';
import { PicturesAhead } from '../navigation/ahead/PicturesAhead';
import { noBadge } from './badges/BadgesCarouselTile';
import { pictureOf } from './game';
import { useStanding } from './GamificationProvider';
import { lockedLeague } from './tickets/LeagueBadgeBlock';
import { flag } from './tickets/Ticket';
import { useWeeklyChallenge } from './tickets/useWeeklyChallenge';
import { useEarnedBadges } from './useGameFetches';

/** Has the student's badges, and the tab's pictures, come before it first opens. */
export const GameAhead = () => {
  const { s3RootBucket } = useConfigContext().config;
  const { leagues, leaderBoards } = useStanding();
  const { badgeUrl } = useWeeklyChallenge();
  const earned = useEarnedBadges().data ?? [];
  const own = leagues?.findIndex(({ id }) => id === leaderBoards?.leagueId) ?? -1;
  const reached = leagues?.slice(0, own + 1) ?? [];
  const urls = [
    badgeUrl,
    ...reached.map(({ uuid }) => pictureOf(s3RootBucket, 'leagues/highres', uuid)),
    ...earned.map(
      ({ activityBadge }) =>
        activityBadge && pictureOf(s3RootBucket, 'badges/lowres', activityBadge.uuid),
    ),
  ];
  const sources = urls.filter((url) => url !== undefined).map((uri) => ({ uri }));
  return <PicturesAhead sources={[flag, lockedLeague, noBadge, ...sources]} />;
};
