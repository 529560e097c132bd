import { useMemo } from 'react';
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
  const { data: earned } = useEarnedBadges();
  const ownLeague = leaderBoards?.leagueId;
  const sources = useMemo(() => {
    const reached = leagues?.slice(0, leagues.findIndex(({ id }) => id === ownLeague) + 1) ?? [];
    const badges = (earned ?? []).flatMap(({ activityBadge }) => activityBadge ?? []);
    const urls = [
      ...(badgeUrl ? [badgeUrl] : []),
      ...reached.map(({ uuid }) => pictureOf(s3RootBucket, 'leagues/highres', uuid)),
      ...badges.map(({ uuid }) => pictureOf(s3RootBucket, 'badges/lowres', uuid)),
    ];
    return [flag, lockedLeague, noBadge, ...urls.map((uri) => ({ uri }))];
  }, [s3RootBucket, leagues, ownLeague, badgeUrl, earned]);
  return <PicturesAhead sources={sources} />;
};
