import { findClass, type ScheduledClass } from './class-schedule';
import { award } from '../game';
import { messagesIn } from '../messages';
import { notify } from '../notify';
import { trackLessons } from '../seed/private-classes';
import { classFeedbackTexts } from '../seed/teacher-feedback';
import { urlOf, type Ctx } from '../service';
import { wallTime } from './wall-time';
import type { Database, Student } from '../database';

/** The time from the booking until a teacher is found. */
const TEACHER_SEARCH_MS = 15_000;

const tessa = { teacherId: 1900, teacherName: 'Tessa Moore' };

const lessonOf = (classType: string, lessonId?: number) =>
  trackLessons.find(({ id }) => classType === 'Private Class' && id === lessonId);

/** Completes a class that the student joined: adds points, the teacher's feedback and a survey. */
const finishClass = (
  db: Database,
  student: Student,
  { id: classId, courseId, title, type, end }: ScheduledClass,
  lessonId?: number,
) => {
  const { liveClasses, privateClasses, feedbackRequests } = db;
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

  const text = classFeedbackTexts[classId % classFeedbackTexts.length];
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
    db,
    student,
    isPrivate ? 'COMPLETE_PRIVATE_CLASS' : 'COMPLETE_GROUP_CLASS',
  );
  const notification = `<p>${className}</p>`;
  notify(db, student, end, 'teacherFeedback', {
    type: 'TeacherFeedbackNotification',
    notification,
    feedbackResponseId: classId,
  });
  notify(db, student, end, 'classSurvey', {
    type: 'LiveClassSurveyNotification',
    notification,
    liveSessionId: classId,
    points: awardedPoints,
    badges: awardedBadges.map(({ uuid }) => uuid).join(','),
  });
};

export const classImageUrl = (c: Ctx, name: string) =>
  `${urlOf(c, 'lessons')}/production/live-classes/${name}.jpg`;

/**
 * Returns the student's current booking. First makes all changes that are due, such as completing the class,
 * because the local school has no timers.
 */
export const bookingOf = (c: Ctx, student: Student) => {
  const { id } = student;
  const db = c.get('db');
  const { liveClasses, notifications } = db;
  const booking = liveClasses.bookings.get(id);
  const booked = booking && findClass(booking.classId);
  if (!booked) return undefined;
  const now = c.get('school').now();
  if (booking.reminderId === undefined && now >= booking.bookedAt + TEACHER_SEARCH_MS) {
    booking.reminderId = notify(db, student, now, 'classReady', {
      type: 'LiveClassNotification',
      notification: `<p>${booked.title}</p>`,
      liveClassScheduleId: booked.id,
      courseThumbnail: classImageUrl(c, booked.image),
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
  if (hasJoined) finishClass(db, student, booked, booking.lessonId);
  else {
    const name = lessonOf(booked.type, booking.lessonId)?.name ?? booked.title;
    const text = messagesIn(student.preferredLang)['school.classMissed.text'];
    notify(db, student, booked.end, 'classMissed', {
      type: 'GenericNotification',
      notification: `<p><b>${name}</b></p>\n<p>${text}</p>`,
    });
  }
  return undefined;
};
