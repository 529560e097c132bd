import type { GameProfile, LeaderBoard } from './game';

type Game = {
  gameProfile: GameProfile | null;
  /** Whether the server has sent the profile, or responded that there is none. */
  hasLoaded: boolean;
  leaderBoards: LeaderBoard | null;
  leaderBoardsLoading: boolean;
  hasGamificationError: boolean;
};

/** Chooses the ticket for the student's state in the game. Existing data stays visible during a refetch. */
export const getTicketType = (game: Game) => {
  const { gameProfile, leaderBoards } = game;
  if ((!gameProfile && !game.hasLoaded) || (!leaderBoards && game.leaderBoardsLoading)) {
    return 'loading';
  }
  if (game.hasGamificationError) return 'error';
  if (!gameProfile) return 'initial';
  if (leaderBoards) return 'active';
  return gameProfile.lastLeaderBoardResult ? 'last-result' : 'inactive';
};
