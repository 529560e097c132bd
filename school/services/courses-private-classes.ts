import type { Hono } from 'hono';
import { trackCategories, trackLessons, tracks, type ClassFeedback } from '../seed/private-classes';
import { httpError, requireStaff, studentOf, urlOf, type Ctx, type Env } from '../service';
import type { Student } from '../database';

type Track = (typeof tracks)[number];

const feedbacksOn = (c: Ctx, student: Student, lessonId: number) =>
  c
    .get('db')
    .privateClasses.feedbacks.filter((f) => f.studentId === student.id && f.lessonId === lessonId);

const lessonsOf = (track: string) => trackLessons.filter((lesson) => lesson.track === track);

const trackFor = (c: Ctx, student: Student, { lessons, ...track }: Track) => ({
  ...track,
  lessonCount: lessons.length,
  completedLessons: lessonsOf(track.uuid).filter(({ id }) => feedbacksOn(c, student, id).length)
    .length,
});

const feedbackFor = (c: Ctx, feedback: ClassFeedback) => {
  const teacher = c.get('db').students.find(({ id }) => id === feedback.teacherId);
  return {
    ...feedback,
    lessonName: trackLessons.find(({ id }) => id === feedback.lessonId)?.name,
    teacherName: teacher && `${teacher.firstName} ${teacher.lastName}`,
  };
};

/** Adds the course service's routes for private classes and the teachers' feedback on them. */
export const addPrivateClasses = (courses: Hono<Env>) => {
  courses.get('/v1/lesson-track-categories', (c) =>
    c.json(trackCategories.map(({ uuid }) => ({ uuid }))),
  );

  courses.get('/v1/liveclasslesson-tracks', (c) => {
    const student = studentOf(c, c.req.query('contactId'));
    const category = trackCategories.find(({ uuid }) => uuid === c.req.query('categoryUUID'));
    if (!category) throw httpError(404, 'No such category');
    return c.json(category.tracks.map((track) => trackFor(c, student, track)));
  });

  courses.get('/v1/liveclasslesson-tracks/select', (c) => {
    const student = studentOf(c, c.req.query('contactId'));
    const selected = c.get('db').privateClasses.selectedTracks.get(student.id);
    const track = tracks.find(({ uuid }) => uuid === selected);
    if (!track) throw httpError(404, 'No track is chosen');
    return c.json(trackFor(c, student, track));
  });

  courses.post('/v1/liveclasslesson-tracks/select', async (c) => {
    const { contactId, lessonTrackUuid } = await c.req.json();
    const student = studentOf(c, contactId);
    const track = tracks.find(({ uuid }) => uuid === lessonTrackUuid);
    if (!track?.active || track.comingSoon) throw httpError(404, 'No such track');
    c.get('db').privateClasses.selectedTracks.set(student.id, track.uuid);
    return c.json({});
  });

  /** The lessons of a track. Without `lessonTrackUuid`, it is the track that the student has selected. */
  courses.get('/v1/liveclasslessons', (c) => {
    const student = studentOf(c, c.req.query('contactId'));
    const track =
      c.req.query('lessonTrackUuid') ??
      c.get('db').privateClasses.selectedTracks.get(student.id) ??
      '';
    const openTopic =
      c.req.query('showFreeFormLesson') === 'true' ? trackLessons.filter(({ id }) => !id) : [];
    return c.json(
      [...openTopic, ...lessonsOf(track)].map(({ id, uuid, sequence, name }) => {
        const feedbacks = feedbacksOn(c, student, id);
        const written = feedbacks.findLast((feedback) => feedback.teacherFeedback);
        return {
          id,
          uuid,
          sequence,
          displayName: name,
          lessonTaken: feedbacks.length > 0,
          repeatingLesson: feedbacks.length > 1,
          feedbackComplete: !!written,
          feedbackResponseUuid: written?.uuid,
          lessonMaterialUrl: `${urlOf(c, 'lessons')}/production/private-classes/materials/class-guide.pdf`,
        };
      }),
    );
  });

  courses.get('/v1/liveclassfeedbacks', (c) => {
    const student = studentOf(c, c.req.query('contactId'));
    const [size, page] = [Number(c.req.query('pageSize')), Number(c.req.query('pageIndex'))];
    const written = c
      .get('db')
      .privateClasses.feedbacks.filter((f) => f.studentId === student.id && f.teacherFeedback)
      .reverse()
      .map((feedback) => feedbackFor(c, feedback));
    return c.json({ feedbackResponseDTOs: written.slice((page - 1) * size, page * size) });
  });

  courses.get('/v1/liveclassfeedbacks/uuid/:uuid', (c) => {
    const uuid = c.req.param('uuid');
    const feedback = c.get('db').privateClasses.feedbacks.find((f) => f.uuid === uuid);
    if (!feedback) throw httpError(404, 'No such feedback');
    studentOf(c, feedback.studentId);
    return c.json(feedbackFor(c, feedback));
  });

  courses.get('/v1/liveclassfeedbacks/pending', (c) => {
    requireStaff(c);
    const teacher = studentOf(c, c.req.query('sfdcFacultyId'));
    return c.json(
      c
        .get('db')
        .privateClasses.feedbacks.filter((f) => f.teacherId === teacher.id && !f.teacherFeedback)
        .map((feedback) => feedbackFor(c, feedback)),
    );
  });

  /** Saves a teacher's feedback on a private class. */
  courses.post('/v1/liveclassfeedbacks', async (c) => {
    requireStaff(c);
    const { uuid, teacherFeedback } = await c.req.json();
    const feedback = c.get('db').privateClasses.feedbacks.find((f) => f.uuid === uuid);
    if (!feedback) throw httpError(404, 'No such feedback');
    if (!teacherFeedback) throw httpError(400, 'The feedback is empty');
    feedback.teacherFeedback = `${teacherFeedback}`;
    return c.json(feedbackFor(c, feedback));
  });

  /** The criteria by which teachers assess a student in a class. */
  courses.get('/v1/liveclassrubrics', (c) => {
    const lesson = trackLessons.find(({ id }) => `${id}` === c.req.query('lessonId'));
    if (!lesson) throw httpError(404, 'No such lesson');
    return c.json(
      ['Fluency', 'Pronunciation', 'Grammar', 'Vocabulary'].map((category, index) => ({
        id: index + 1,
        lessonId: lesson.id,
        category,
      })),
    );
  });
};
