import { addDays } from 'date-fns';
import type { Hono } from 'hono';
import {
  classesAt,
  findClass,
  openSlot,
  slotOf,
  type ScheduledClass,
} from '../classes/class-schedule';
import { bookingOf, classImageUrl } from '../classes/live-bookings';
import { coursesOn } from '../seed/live-classes';
import { trackLessons } from '../seed/private-classes';
import { httpError, studentOf, urlOf, type Ctx, type Env } from '../service';
import { wallTime } from '../classes/wall-time';
import type { Student } from '../database';

const isUsedUp = (c: Ctx, student: Student, { courseId, type }: ScheduledClass) => {
  const { withoutCredit, attended } = c.get('db').liveClasses;
  return type === 'Private Class'
    ? withoutCredit.has(student.id)
    : !!attended.get(student.id)?.has(courseId);
};

const slidesAt = (c: Ctx) =>
  `${urlOf(c, 'lessons')}/production/private-classes/materials/class-guide.pdf`;

const classFor = (c: Ctx, student: Student, scheduled: ScheduledClass) => {
  const { begin, end, image, ...rest } = scheduled;
  const booking = bookingOf(c, student);
  const isBooked = booking?.booked.id === scheduled.id;
  const status = isBooked ? booking.status : isUsedUp(c, student, scheduled) ? 'COMPLETE' : null;
  const name = encodeURIComponent(`${student.firstName} ${student.lastName}`);
  return {
    ...rest,
    img: classImageUrl(c, image),
    documentLink: slidesAt(c),
    liveClassStatus: status,
    classBegin: wallTime(begin),
    classEnd: wallTime(end),
    msToClassBegin: begin - c.get('school').now(),
    msToClassEnd: end - c.get('school').now(),
    ...(isBooked &&
      status !== 'SIGNED_UP' && {
        classroomUrl: `${urlOf(c, 'meetings')}/j/${scheduled.id}?uname=${name}&pwd=class`,
        reminderId: booking.reminderId,
      }),
  };
};

const book = (c: Ctx, student: Student, classId: number, lessonId?: number) => {
  const { bookings } = c.get('db').liveClasses;
  const now = c.get('school').now();
  const currentBooking = bookingOf(c, student);
  // A repeated request for the same class succeeds, and changes nothing.
  if (currentBooking?.booked.id === classId) return c.text('REQUESTED');
  if (currentBooking) throw httpError(409, 'You have another class');
  const wanted = findClass(classId);
  if (!wanted || slotOf(classId) !== openSlot(now)) throw httpError(409, 'The sign-up is closed');
  if (isUsedUp(c, student, wanted)) throw httpError(409, 'You have taken this class');
  bookings.set(student.id, { classId, lessonId, bookedAt: now });
  return c.text('REQUESTED');
};

export const addLiveClasses = (webapp: Hono<Env>) => {
  /** The time slot of the student's booked class until that class begins, otherwise the next one with a sign-up. */
  const currentSlot = (c: Ctx) => {
    const now = c.get('school').now();
    const booked = bookingOf(c, studentOf(c, c.req.query('personId')))?.booked;
    return booked && now < booked.begin ? slotOf(booked.id) : openSlot(now);
  };
  const classesIn = (c: Ctx, slot: number) =>
    c.json(classesAt(slot).map((one) => classFor(c, studentOf(c, c.req.query('personId')), one)));
  webapp.get('/liveclasses', (c) => classesIn(c, currentSlot(c)));
  webapp.get('/liveclasses/next', (c) => classesIn(c, currentSlot(c) + 1));

  webapp.get('/liveclasses/in-progress', (c) => {
    const student = studentOf(c, c.req.query('personId'));
    const booked = bookingOf(c, student)?.booked;
    const isOn = booked && c.get('school').now() >= booked.begin;
    return c.json(isOn ? [classFor(c, student, booked)] : []);
  });

  webapp.get('/course/liveclasses/week/:person', (c) => {
    studentOf(c, c.req.param('person'));
    const now = c.get('school').now();
    return c.json(
      Array.from({ length: 7 }, (_, ahead) => {
        const [year, month, day] = wallTime(addDays(now, ahead));
        return {
          date: [year, month, day],
          liveclasses: coursesOn(day).map(({ image, ...course }) => ({
            ...course,
            img: classImageUrl(c, image),
            documentLink: slidesAt(c),
          })),
        };
      }),
    );
  });

  webapp.post('/liveclasses/requestliveclasses/', async (c) => {
    const { studentId, liveClassScheduleId, lcLessonId } = await c.req.json();
    const student = studentOf(c, studentId);
    if (!trackLessons.some(({ id }) => id === lcLessonId)) throw httpError(400, 'No such lesson');
    return book(c, student, liveClassScheduleId, lcLessonId);
  });

  webapp.post('/liveclasses/requestliveclasses/:person/:class/:course', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const classId = Number(c.req.param('class'));
    if (`${findClass(classId)?.courseId}` !== c.req.param('course')) {
      throw httpError(404, 'No such class');
    }
    return book(c, student, classId);
  });
};
