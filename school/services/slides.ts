import { levels } from '../seed/courses';
import { slideLessonFor } from '../seed/slide-lessons';
import { idiomContent } from '../seed/practice/idioms';
import { newsContent } from '../seed/practice/news';
import { httpError, service } from '../service';

/** The content service of the older slide lessons. */
export const slides = service('bearer').basePath('/lp2-content-services-webapp');

type LessonPosition = { lesson: string; unit: string; level: string };

const parseLessonId = (id: string): Partial<LessonPosition> => {
  try {
    return Object(JSON.parse(Buffer.from(id, 'base64').toString()));
  } catch {
    throw httpError(400, 'That is no lesson id');
  }
};

slides.get('/lesson/slides/:id', (c) => {
  const { lesson, unit, level } = parseLessonId(c.req.param('id'));
  const courseLesson =
    levels[Number(level) - 1]?.units[Number(unit) - 1]?.lessons[Number(lesson) - 1];
  if (!courseLesson) throw httpError(404, 'There is no such lesson');
  return c.json(slideLessonFor({ lesson: `${lesson}` }));
});

const requireContent = <T>(content: T | undefined) => {
  if (!content) throw httpError(404, 'There is no such activity');
  return content;
};

slides.get('/dailynews/slides/:name', (c) =>
  c.json(requireContent(newsContent(c.req.param('name')))),
);
slides.get('/idioms/slides/:name', (c) =>
  c.json(requireContent(idiomContent(c.req.param('name')))),
);
