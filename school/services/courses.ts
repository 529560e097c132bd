import { languagesFor } from '../language/languages';
import { currentLessons } from '../progress';
import { levels, type Lesson } from '../seed/courses';
import { contentFor, lessonCards } from '../seed/lessons';
import { referralBonusIn } from '../seed/places';
import { httpError, service, studentOf, urlOf, type Ctx } from '../service';
import type { Student } from '../database';
import { addPractice } from './courses-practice';
import { addCoaches } from './courses-coaches';
import { addPrivateClasses } from './courses-private-classes';

export const courses = service('bearer', ['/v1/languages/supported', '/v1/lesson-errors']);
addPrivateClasses(courses);
addPractice(courses);
addCoaches(courses);

courses.get('/v1/languages/supported', (c) => c.json(languagesFor(c.req.query('language'))));

courses.get('/v1/referral-metadata', (c) => c.json(referralBonusIn(c.req.query('countryCode'))));

courses.get('/v1/levels/metadata', (c) =>
  c.json(
    levels.map(({ id, name, units }) => ({
      id,
      name,
      units: units.map(({ lessons, ...unit }) => unit),
    })),
  ),
);

const lessonFor = (
  c: Ctx,
  student: Student,
  lesson: Lesson,
  titleParts: (string | undefined)[],
) => {
  const mediaData = c.get('db').lessonOverrides.get(lesson.id) ?? contentFor(lesson);
  const { image = lesson.image, description = lesson.description } = lessonCards[mediaData] ?? {};
  return {
    id: lesson.id,
    title: titleParts.filter(Boolean).join(' | '),
    description,
    img: `${urlOf(c, 'lessons')}/commons/resources/images/${image}.jpg`,
    type: lesson.type,
    status: student.lessons.get(lesson.id) ?? 'NOT_STARTED',
    mediaData,
    url: `${urlOf(c, 'learn')}/lesson?q=${encodeURIComponent(lesson.slides)}`,
  };
};

/** The level tests that the student has taken, newest first. */
courses.get('/v1/level-tests', (c) => {
  const student = studentOf(c, c.req.query('contactId'));
  return c.json(
    c
      .get('db')
      .levelTests.filter(({ personId }) => personId === student.id)
      // The stored tests aren't sorted by date, because a repeated test replaces its earlier result.
      .sort((a, b) => b.lastUpdatedDate.localeCompare(a.lastUpdatedDate))
      .map(({ personId, levelNum, ...test }) => ({
        ...test,
        level: { name: levels[levelNum - 1].name },
      })),
  );
});

/** The lessons of a unit. Without `unitId`, it is the student's current unit. */
courses.get('/v1/lessons', (c) => {
  const student = studentOf(c, c.req.query('contactId'));
  const unitId = c.req.query('unitId');
  if (unitId) {
    const unit = levels.flatMap((level) => level.units).find(({ id }) => `${id}` === unitId);
    if (!unit) throw httpError(404, 'No such unit');
    // The title begins with the lesson's focus, because the app already shows the unit's name above.
    return c.json(unit.lessons.map((l) => lessonFor(c, student, l, [l.focus ?? l.name, l.part])));
  }
  const wanted = c.req
    .query('filteredStatuses')
    ?.split(',')
    .map((status) => status.trim());
  return c.json(
    currentLessons(student)
      .lessons.map((l) => lessonFor(c, student, l, [l.name, l.part, l.focus]))
      .filter(({ status }) => !wanted?.[0] || wanted.includes(status)),
  );
});

/** The student's next lesson, or an empty object if the level has none left. */
courses.get('/v1/lessons/current-lesson', (c) => {
  const student = studentOf(c, c.req.query('contactId'));
  const { current } = currentLessons(student);
  if (!current) return c.json({});
  return c.json(lessonFor(c, student, current, [current.name, current.part, current.focus]));
});

/** Accepts a student's report about a lesson that doesn't work. */
courses.post('/v1/lesson-errors', async (c) => {
  const { message, errorDate } = await c.req.json();
  if (!`${message ?? ''}`.trim() || Number.isNaN(Date.parse(errorDate))) {
    throw httpError(400, 'That is no report');
  }
  return c.json({ saved: true });
});
