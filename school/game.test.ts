import { updateGames } from './game';
import { createDatabase } from './database';

const MONDAY = Date.UTC(2030, 0, 7, 5);

test.each([
  ['the first place moves up a league', 3, 480, 4, 'PROMOTED', 1],
  ['the last place of the top 10 moves up a league', 3, 235, 4, 'PROMOTED', 1],
  ['a place below the top 10 stays', 3, 209, 3, 'REMAINED', 0],
  ['place 21 moves down a league', 3, 49, 2, 'DEMOTED', 0],
  ['the last place of the first league stays', 1, 0, 1, 'REMAINED', 0],
  ['the first place of the last league stays', 8, 480, 8, 'REMAINED', 1],
])('at the end of a week, %s', (_, leagueId, weekPoints, nextLeague, result, news) => {
  const db = createDatabase('');
  const game = { leagueId, weekPoints, totalPoints: weekPoints, badges: new Map<string, number>() };
  db.games.students = new Map([[1001, game]]);
  const before = db.notifications.length;
  updateGames(db, MONDAY - 1);
  expect(game).toMatchObject({ leagueId, weekPoints });
  updateGames(db, MONDAY);
  updateGames(db, MONDAY + 1);
  expect(game).toMatchObject({ leagueId: nextLeague, lastLeaderBoardResult: result });
  expect(game).not.toHaveProperty('weekPoints');
  expect(game.badges.size).toBe(news);
  expect(db.notifications).toHaveLength(before + news);
});
