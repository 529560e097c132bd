import { hasPassed, levelOf, unitsTaken } from '../progress';
import { refusal, service, studentOf } from '../service';

/** The app sends no token here; one that comes all the same is checked. */
export const progress = service('bearer', ['*']);

const percent = (taken: number, required: number) => Math.round((100 * taken) / required);

progress.get('/v1/progresses', (c) => {
  const student = studentOf(c, c.req.query('personId'));
  if (student.contactId !== c.req.query('contactId')) throw refusal(403, 'That is another student');
  const level = levelOf(student);
  const lessons = level.units.flatMap((unit) => unit.lessons);
  const lessonTaken = lessons.filter(({ id }) => student.lessons.get(id) === 'COMPLETE').length;
  const unitTaken = unitsTaken(student, level);
  const unitRequired = level.units.length;
  // Classes and practice keep step with the units: half as many classes, twice as much practice.
  const liveClassRequired = unitRequired / 2;
  const liveClassTaken = Math.floor(unitTaken / 2);
  const [practiceTaken, practiceRequired] = [unitTaken * 2, unitRequired * 2];
  return c.json({
    levelNumber: level.levelNum,
    nextLevelNumber: level.levelNum + 1,
    levelProgressPercent: percent(lessonTaken, lessons.length),
    unitTaken,
    unitRequired,
    unitProgressPercent: percent(unitTaken, unitRequired),
    lessonTaken,
    lessonRequired: lessons.length,
    liveClassTaken,
    liveClassRequired,
    liveClassProgressPercent: percent(liveClassTaken, liveClassRequired),
    practiceTaken,
    practiceRequired,
    practiceProgressPercent: percent(practiceTaken, practiceRequired),
    showLevelTest: unitTaken === unitRequired && !hasPassed(student, level),
  });
});
