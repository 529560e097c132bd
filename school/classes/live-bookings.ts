import { findClass, type ScheduledClass } from './class-schedule';
import { award } from '../game';
import { messagesIn } from '../messages';
import { notify } from '../notify';
import { trackLessons } from '../seed/private-classes';
import { classNotes } from '../seed/teacher-feedback';
import { addressOf, type Ctx } from '../service';
import { wallTime } from './wall-time';
import type { Student, World } from '../world';

/** How long after the booking a teacher is found. */
const TEACHER_SEARCH_MS = 15_000;

const tessa = { teacherId: 1900, teacherName: 'Tessa Moore' };

const lessonOf = (classType: string, lessonId?: number) =>
  trackLessons.find(({ id }) => classType === 'Private Class' && id === lessonId);

/** Completes a class that the student joined: adds points, the teacher's feedback and a survey. */
const finishClass = (
  world: World,
  student: Student,
  { id: classId, courseId, title, type, end }: ScheduledClass,
  lessonId?: number,
) => {
  const { liveClasses, privateClasses, feedbackRequests } = world;
  const isPrivate = type === 'Private Class';
  const lesson = lessonOf(type, lessonId);
  const className = lesson?.name ?? title;
  const format = isPrivate ? 'Private' : 'Group';
  const day = wallTime(end);
  if (!isPrivate) {
    const { attended } = liveClasses;
    attended.set(student.id, new Set([...(attended.get(student.id) ?? []), courseId]));
  }
  liveClasses.sessions.push({
    id: classId,
    studentId: student.id,
    levelNum: student.levelNum,
    className,
    format,
    teacherName: tessa.teacherName,
  });

  const text = classNotes[classId % classNotes.length];
  const response = { id: classId, ...tessa, text, date: day };
  feedbackRequests.unshift({
    id: classId,
    studentId: student.id,
    requestType: 'Live Class Feedback',
    text: `${type}: ${className}`,
    date: day,
    feedbackStart: day,
    levelNumber: student.levelNum,
    response,
  });
  if (lesson) {
    privateClasses.feedbacks.push({
      uuid: `feedback-${classId}`,
      classroomId: classId,
      studentId: student.id,
      lessonId: lesson.id,
      teacherId: tessa.teacherId,
      dateOfClass: day,
      teacherFeedback: text,
    });
  }

  const { awardedPoints, awardedBadges } = award(
    world,
    student,
    isPrivate ? 'COMPLETE_PRIVATE_CLASS' : 'COMPLETE_GROUP_CLASS',
  );
  const notification = `<p>${className}</p>`;
  notify(world, student, end, 'teacherFeedback', {
    type: 'TeacherFeedbackNotification',
    notification,
    feedbackResponseId: classId,
  });
  notify(world, student, end, 'classSurvey', {
    type: 'LiveClassSurveyNotification',
    notification,
    liveSessionId: classId,
    points: awardedPoints,
    badges: awardedBadges.map(({ uuid }) => uuid).join(','),
  });
};

export const pictureAt = (c: Ctx, name: string) =>
  `${addressOf(c, 'lessons')}/production/live-classes/${name}.jpg`;

/**
 * Returns the student's current booking. There are no timers: each call does what has become due, such as
 * adding the reminder or completing the class.
 */
export const bookingOf = (c: Ctx, student: Student) => {
  const { id } = student;
  const world = c.get('world');
  const { liveClasses, notifications } = world;
  const booking = liveClasses.bookings.get(id);
  const booked = booking && findClass(booking.classId);
  if (!booked) return undefined;
  const now = c.get('school').now();
  if (booking.reminderId === undefined && now >= booking.bookedAt + TEACHER_SEARCH_MS) {
    booking.reminderId = notify(world, student, now, 'classReady', {
      type: 'LiveClassNotification',
      notification: `<p>${booked.title}</p>`,
      liveClassScheduleId: booked.id,
      courseThumbnail: pictureAt(c, booked.picture),
      classTitle: booked.title,
      courseDescription: booked.description,
      nlsTitle: 'studybundle.liveClasses.joinMessage',
    });
  }
  const reminder = notifications.find((one) => one.id === booking.reminderId);
  const hasJoined = !!reminder?.deleteFlag;
  if (now < booked.end) {
    const status = hasJoined ? 'JOINED' : reminder ? 'READY' : 'SIGNED_UP';
    return { booked, status, reminderId: booking.reminderId };
  }
  if (reminder) reminder.deleteFlag = true;
  liveClasses.bookings.delete(id);
  if (hasJoined) finishClass(world, student, booked, booking.lessonId);
  else {
    const name = lessonOf(booked.type, booking.lessonId)?.name ?? booked.title;
    const text = messagesIn(student.preferredLang)['school.classMissed.text'];
    notify(world, student, booked.end, 'classMissed', {
      type: 'GenericNotification',
      notification: `<p><b>${name}</b></p>\n<p>${text}</p>`,
    });
  }
  return undefined;
};
