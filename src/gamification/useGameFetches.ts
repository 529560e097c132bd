import axios from 'axios';
import { useConfigContext } from '../config';
import { useFetchPromise, useLoginContext } from '../session';
import {
  gameDate,
  GamificationActivityType,
  type ActivityBadge,
  type ActivityPointsEntry,
  type GameProfile,
  type GamificationSettings,
  type LeaderBoard,
  type League,
} from './game';

/** One call of the game's service, by the path and the query that a run gives. */
const useGameFetch = <Data, Args extends unknown[] = []>(
  path: string,
  paramsOf: (contactId: string | undefined, ...args: Args) => object = () => ({}),
) => {
  const { config } = useConfigContext();
  const contactId = useLoginContext().user?.contactId;
  return useFetchPromise(async (...args: Args) => {
    const params = paramsOf(contactId, ...args);
    return (await axios.get<Data>(config.gamificationServiceUrl + path, { params })).data;
  });
};

const ofStudent = (contactId: string | undefined) => ({ contactId });

export const useGameProfile = () => useGameFetch<GameProfile>('/game-profiles', ofStudent);
export const useLeaderBoards = () => useGameFetch<LeaderBoard>('/leader-boards', ofStudent);
export const useLeagues = () => useGameFetch<League[]>('/leagues');
export const useGamificationSettings = () => useGameFetch<GamificationSettings>('/settings');
export const usePersonActivityPoints = () =>
  useGameFetch<ActivityPointsEntry[]>('/activity-points');

/** The badges of a kind of activity on a day; without either, this week's challenge. */
export const useActivityBadges = () =>
  useGameFetch<ActivityBadge[], [activityType?: GamificationActivityType, forDate?: string]>(
    '/activity-badges',
    (
      _contactId,
      activityType = GamificationActivityType.COMPLETE_WEEKLY_CHALLENGE,
      forDate = gameDate(Date.now()),
    ) => ({ activityType, forDate }),
  );
