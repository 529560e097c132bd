import type { GameProfile, LeaderBoard } from './game';

type Game = {
  gameProfile: GameProfile | null;
  /** Whether the school has told of the profile, or that there is none. */
  hasLoaded: boolean;
  leaderBoards: LeaderBoard | null;
  leaderBoardsLoading: boolean;
  hasGamificationError: boolean;
};

/** Which ticket fits where the student stands. What is there stays while it is loaded again. */
export const ticketFor = (game: Game) => {
  const { gameProfile, leaderBoards } = game;
  if ((!gameProfile && !game.hasLoaded) || (!leaderBoards && game.leaderBoardsLoading)) {
    return 'loading';
  }
  if (game.hasGamificationError) return 'error';
  if (!gameProfile) return 'initial';
  if (leaderBoards) return 'active';
  return gameProfile.lastLeaderBoardResult ? 'last-result' : 'inactive';
};
