import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { weeklyChallenge } from '../game';
import {
  activityPoints,
  DEMOTION_ZONE,
  leagues,
  otherBadges,
  PROMOTION_ZONE,
  weeklyBadges,
} from '../seed/game';
import { httpError, service, studentOf, type Ctx } from '../service';

export const gamification = service('bearer').basePath('/v1');

const gameOf = (c: Ctx) => {
  const student = studentOf(c, c.req.query('contactId'));
  return { student, game: c.get('db').games.students.get(student.id) };
};

const leagueOf = (id: number) => {
  const { name } = leagues.find((league) => league.id === id)!;
  return { leagueId: id, leagueName: name };
};

gamification.get('/game-profiles', (c) => {
  const { game } = gameOf(c);
  if (!game) throw httpError(404, 'No points yet');
  const { leagueId, totalPoints, lastLeaderBoardResult } = game;
  return c.json({ ...leagueOf(leagueId), totalPoints, lastLeaderBoardResult });
});

const readImage = (file: string) => readFile(join(__dirname, '../media/people', file), 'base64');

gamification.get('/leader-boards', async (c) => {
  const { student, game } = gameOf(c);
  if (game?.weekPoints === undefined) throw httpError(404, 'On no leader board this week');
  const { profileImage } = student;
  const own = {
    id: `${student.id}`,
    name: `${student.firstName} ${student.lastName}`,
    image:
      profileImage && 'base64' in profileImage
        ? profileImage.base64
        : await readImage(profileImage?.file ?? '../../../src/assets/avatar.jpg'),
    totalPoints: game.weekPoints,
    contactId: student.contactId,
  };
  const others = await Promise.all(
    c.get('db').games.rivals.map(async ({ imageFile: file, ...rival }) => ({
      ...rival,
      image: await readImage(file),
    })),
  );
  return c.json({
    ...leagueOf(game.leagueId),
    promotionZoneIndex: PROMOTION_ZONE,
    // The first league has no zone for moving down, because it is the lowest.
    demotionZoneIndex: game.leagueId > 1 ? DEMOTION_ZONE : undefined,
    // Lists the student first, because `sort` keeps the order of members with equal points. The student then
    // ranks above them.
    members: [own, ...others].sort((a, b) => b.totalPoints - a.totalPoints),
  });
});

gamification.get('/leagues', (c) => c.json(leagues));
gamification.get('/settings', (c) => c.json({ promotionZoneIndex: PROMOTION_ZONE }));
gamification.get('/activity-points', (c) =>
  c.json(
    Object.entries(activityPoints).map(([activityType, points]) => ({ activityType, points })),
  ),
);

/** The badges for a type of activity on a date (MMDDYYYY). */
gamification.get('/activity-badges', (c) => {
  const { activityType, forDate } = c.req.query();
  const [, month, day, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(forDate ?? '') ?? [];
  if (!year || Number.isNaN(Date.parse(`${year}-${month}-${day}`))) {
    throw httpError(400, 'That is no date');
  }
  return c.json(
    activityType === 'COMPLETE_WEEKLY_CHALLENGE'
      ? [weeklyChallenge(c.get('school').now())]
      : otherBadges.filter((badge) => badge.activityType === activityType),
  );
});

/** The badges that the student has earned, all or only the requested ones. */
gamification.get('/person-badges', (c) => {
  const { game } = gameOf(c);
  const wanted = c.req.queries('badgeUuids') ?? c.req.queries('badgeUuids[]');
  return c.json(
    [...weeklyBadges, ...otherBadges]
      .filter(({ uuid }) => game?.badges.has(uuid) && (!wanted || wanted.includes(uuid)))
      .map((activityBadge) => ({ activityBadge, count: game!.badges.get(activityBadge.uuid) })),
  );
});

/** Whether the app may ask the student for a review in the store. */
gamification.get('/in-app-reviews', (c) =>
  c.json({ selectedForInAppReview: (gameOf(c).game?.totalPoints ?? 0) >= 1000 }),
);
