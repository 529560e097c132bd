import { useSteady, useSteadyActions } from '@talkvane/utils';
import axios, { type AxiosResponse } from 'axios';
import constate from 'constate';
import { useCallback, useEffect } from 'react';
import { useIsGamificationBetaTester } from '../session';
import {
  GAMIFICATION_DEFAULT_TOP_QUALIFY,
  hasGamificationData,
  pointsOf,
  type GamificationActivityType,
} from './game';
import { ticketFor } from './ticket-choice';
import {
  useActivityBadges,
  useGameProfile,
  useGamificationSettings,
  useLeaderBoards,
  useLeagues,
  usePersonActivityPoints,
} from './game-fetches';

/** A longer timer rings at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;
/** So long the school has to close the boards. */
const AFTER_WEEK_MS = 2000;

const useGamification = () => {
  const { isGamificationEnabled } = useIsGamificationBetaTester();
  const [profile, updateGameProfile] = useGameProfile();
  const [board, updateLeaderBoards] = useLeaderBoards();
  const [leagues, updateLeagues] = useLeagues();
  const [settings, updateSettings] = useGamificationSettings();
  const [activityPoints, updateActivityPoints] = usePersonActivityPoints();
  const [activityBadges, updateActivityBadges] = useActivityBadges();

  const { updateGamificationData } = useSteadyActions({
    updateGamificationData: (all = false) => {
      updateGameProfile();
      updateLeaderBoards();
      updateActivityBadges();
      if (!all) return;
      updateSettings();
      updateActivityPoints();
      updateLeagues();
    },
  });

  useEffect(() => {
    if (!isGamificationEnabled) return;
    const onResponseWithGamificationData = (answer: AxiosResponse) => {
      if (hasGamificationData(answer.data)) {
        updateGameProfile();
        updateLeaderBoards();
      }
      return answer;
    };
    const { response } = axios.interceptors;
    const interceptor = response.use(onResponseWithGamificationData);
    return () => response.eject(interceptor);
  }, [isGamificationEnabled, updateGameProfile, updateLeaderBoards]);

  const challenge = activityBadges.data?.[0];
  useEffect(() => {
    const weekLeftMs = challenge?.remainingTimeMilliseconds;
    if (!weekLeftMs || weekLeftMs < 0) return;
    // Whoever is still here then sees where the new week begins.
    const timer = setTimeout(
      updateGamificationData,
      Math.min(weekLeftMs + AFTER_WEEK_MS, LONGEST_TIMER_MS),
    );
    return () => clearTimeout(timer);
  }, [challenge, updateGamificationData]);

  const getActivityPointsByType = useCallback(
    (type: GamificationActivityType) => pointsOf(activityPoints.data, type),
    [activityPoints.data],
  );

  return useSteady({
    isGamificationEnabled,
    gameProfile: profile.data,
    loading: profile.loading,
    error: profile.error,
    hasLoaded: !profile.isPending,
    updateGameProfile,
    settings: settings.data,
    settingsLoading: settings.loading,
    settingsError: settings.error,
    updateSettings,
    leaderBoards: board.data,
    leaderBoardsLoading: board.isPending,
    leaderBoardsError: board.error,
    updateLeaderBoards,
    leagues: leagues.data,
    leaguesLoading: leagues.loading,
    leaguesError: leagues.error,
    updateLeagues,
    activityBadges,
    updateActivityBadges,
    activityPoints,
    updateActivityPoints,
    getActivityPointsByType,
    updateGamificationData,
    hasGamificationError: profile.isLoadingError || board.isLoadingError,
    GAMIFICATION_DEFAULT_TOP_QUALIFY,
  });
};

type Game = ReturnType<typeof useGamification>;

/** The game without what is being loaded, which changes at each return to the app. */
const useStandingIn = (game: Game) => {
  const { gameProfile, leaderBoards, leagues, settings, updateLeagues } = game;
  return useSteady({ gameProfile, leaderBoards, leagues, settings, updateLeagues });
};

/**
 * What the app knows of the student's game. Its parts are contexts of their own, for readers whom the
 * rest doesn't concern.
 */
export const [
  GamificationProvider,
  useGamificationContext,
  useActivityPoints,
  useArePointsAwaited,
  useIsGamificationEnabled,
  useRefreshGame,
  useStanding,
  useTicket,
  useLeaderBoard,
  useChallengeBadge,
] = constate(
  useGamification,
  (game) => game,
  (game) => game.getActivityPointsByType,
  ({ activityPoints }) => activityPoints.isPending,
  (game) => game.isGamificationEnabled,
  (game) => game.updateGamificationData,
  useStandingIn,
  ticketFor,
  (game) => game.leaderBoards,
  (game) => game.activityBadges.data?.[0],
);
