import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { streakDays } from '../game';
import { classesAndPractice, hasPassed, levelOf, unitsTaken } from '../progress';
import { levels } from '../seed/courses';
import { httpError, requireStaff, service, studentOf } from '../service';
import type { Student } from '../database';
import { hasUsernameOrEmail } from './sso';
import { addBookmarks } from './webapp-bookmarks';
import { addFeedback } from './webapp-feedback';
import { addExamStatus } from './webapp-exams';
import { addLessonReports } from './webapp-lessons';
import { addLanguageTools } from './webapp-language-tools';
import { addLiveClasses } from './webapp-live-classes';
import { addNotifications } from './webapp-notifications';
import { addPracticeReports } from './webapp-practice';

const root = '/lp2-kravel-webapp';

/** The web app's back end. All its paths start with `root`. */
export const webapp = service('bearer', [
  `${root}/configurations`,
  `${root}/login`,
  `${root}/feedback/request`,
  `${root}/course/rate`,
]).basePath(root);
addBookmarks(webapp);
addPracticeReports(webapp);
addLanguageTools(webapp);
addExamStatus(webapp);
addLessonReports(webapp);
addLiveClasses(webapp);
addNotifications(webapp);
addFeedback(webapp);

webapp.get('/configurations', (c) =>
  c.json({
    lfaActivationMobileUIEnabled: true,
    coachMobileUIEnabled: true,
    miniLessonBetaUserEnabled: true,
    liveClassOnboardingEnabled: true,
    isPlatformTourGCEnabled: true,
    industrySpecificContentEnabled: true,
  }),
);

webapp.get('/beta-testers', (c) => {
  const { betaFeatures } = studentOf(c, c.req.query('contactId'));
  return c.json({ enabled: betaFeatures.includes(c.req.query('feature') ?? '') });
});

/** A profile image, visible to every student. Ignores the size, because all images are small. */
webapp.get('/images/image/:id/:width/:height', async (c) => {
  const { profileImage } = c.get('db').students.find((s) => `${s.id}` === c.req.param('id')) ?? {};
  if (!profileImage) throw httpError(404, 'No picture');
  if ('base64' in profileImage) return c.text(profileImage.base64);
  return c.text(await readFile(join(__dirname, '../media/people', profileImage.file), 'base64'));
});

export const personProfile = (student: Student) => ({
  id: student.id,
  email: student.email,
  levelNum: student.levelNum,
  preferredLang: student.preferredLang,
  addresses: [{ countryCode: student.countryCode }],
  roleDto: { roleType: student.role ?? 'STUDENT' },
});

webapp.get('/profile/person/:id', (c) => c.json(personProfile(studentOf(c, c.req.param('id')))));

/** The student's position in the course. */
webapp.get('/v2/progresses', (c) => {
  const student = studentOf(c, c.req.query('personId'));
  const level = levelOf(student);
  return c.json({
    levelId: level.id,
    levelNumber: level.levelNum,
    unitTaken: unitsTaken(student, level),
  });
});

/** All levels, with the dates of the student's certificates. */
webapp.get('/progress/:person', (c) => {
  const student = studentOf(c, c.req.param('person'));
  return c.json({
    levels: levels.map((level) => ({
      levelNum: level.levelNum,
      completed: hasPassed(student, level),
      completedDate: student.certificates[level.levelNum]?.split('-').map(Number),
    })),
  });
});

/** The student's totals over all levels. */
webapp.get('/activities', (c) => {
  const student = studentOf(c, c.req.query('personId'));
  const units = levels.reduce((sum, level) => sum + unitsTaken(student, level), 0);
  const { classes, practice } = classesAndPractice(c.get('db'), student);
  return c.json({
    hotStreakCount: streakDays(student, c.get('db')),
    liveClasses: classes,
    units,
    practiceHours: practice,
    privateClasses: c
      .get('db')
      .privateClasses.feedbacks.filter(({ studentId }) => studentId === student.id).length,
  });
});

webapp.get('/course/liveclasses/next/:teacher', (c) => {
  requireStaff(c);
  const { privateClasses, students } = c.get('db');
  return c.json(
    privateClasses.scheduled
      .filter(({ teacherId }) => `${teacherId}` === c.req.param('teacher'))
      .map(({ inHours, studentId, ...scheduled }) => ({
        ...scheduled,
        studentName: students.find(({ id }) => id === studentId)?.firstName,
        msToClassBegin: inHours * 60 * 60 * 1000,
      })),
  );
});

/** Sends a link for a new password. The request has either the email address or the username. */
webapp.post('/login/pwreset', async (c) => {
  const { email, username } = await c.req.json();
  const isKnown = c.get('db').students.some((s) => hasUsernameOrEmail(s, `${email || username}`));
  if (!isKnown) throw httpError(404, 'No such student');
  return c.json({ sent: true });
});

/** Emails the username. The response is always the same, so it doesn't reveal who has an account. */
webapp.post('/login/username', (c) => c.json({ sent: true }));

/** Sends a question to the school's teachers, who answer by email. */
webapp.post('/feedback/request/save', async (c) => {
  const { requestType, question, personId } = await c.req.json();
  if (requestType !== 'ASK_A_TEACHER' || !`${question ?? ''}`.trim()) {
    throw httpError(400, 'That is no question');
  }
  if (personId) studentOf(c, personId);
  return c.json({ saved: true });
});

webapp.post('/course/rate/:person/:lesson/:stars{[1-5]}', (c) => {
  studentOf(c, c.req.param('person'));
  return c.json({ saved: true });
});
