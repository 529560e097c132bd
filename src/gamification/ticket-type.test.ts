import type { GameProfile, LeaderBoard } from './game';
import { getTicketType } from './ticket-type';

const profile = {} as GameProfile;
const promoted = { lastLeaderBoardResult: 'PROMOTED' } as GameProfile;
const board = {} as LeaderBoard;

test.each([
  ['loading', { gameProfile: profile, leaderBoardsLoading: true }],
  ['loading', { hasLoaded: false, leaderBoards: board }],
  [
    'active',
    { gameProfile: promoted, leaderBoards: board, hasLoaded: false, leaderBoardsLoading: true },
  ],
  ['error', { gameProfile: profile, leaderBoards: board, hasGamificationError: true }],
  ['loading', { hasLoaded: false, hasGamificationError: true }],
  ['initial', { leaderBoards: board }],
  ['initial', {}],
  ['last-result', { gameProfile: promoted }],
  ['inactive', { gameProfile: profile }],
])('shows the "%s" ticket for %j', (ticket, known) => {
  expect(
    getTicketType({
      gameProfile: null,
      hasLoaded: true,
      leaderBoards: null,
      leaderBoardsLoading: false,
      hasGamificationError: false,
      ...known,
    }),
  ).toBe(ticket);
});
