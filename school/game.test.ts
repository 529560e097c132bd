import { endWeek } from './game';
import { createWorld } from './world';

const MONDAY = Date.UTC(2030, 0, 7, 5);

test.each([
  ['the first of the top', 3, 480, 4, 'PROMOTED', 1],
  ['the last of the top', 3, 235, 4, 'PROMOTED', 1],
  ['the first below the top', 3, 209, 3, 'REMAINED', 0],
  ['the first of the end', 3, 49, 2, 'DEMOTED', 0],
  ['the end of the first league', 1, 0, 1, 'REMAINED', 0],
  ['the top of the last league', 8, 480, 8, 'REMAINED', 1],
])('%s', (_, leagueId, weekPoints, nextLeague, result, news) => {
  const world = createWorld('');
  const game = { leagueId, weekPoints, totalPoints: weekPoints, badges: new Map<string, number>() };
  world.games.students = new Map([[1001, game]]);
  const before = world.notifications.length;
  endWeek(world, MONDAY - 1);
  expect(game).toMatchObject({ leagueId, weekPoints });
  endWeek(world, MONDAY);
  endWeek(world, MONDAY + 1);
  expect(game).toMatchObject({ leagueId: nextLeague, lastLeaderBoardResult: result });
  expect(game).not.toHaveProperty('weekPoints');
  expect(game.badges.size).toBe(news);
  expect(world.notifications).toHaveLength(before + news);
});
