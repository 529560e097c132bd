import { atTheMarket } from './at-the-market';
import { animalFriends } from './animals';
import { cafe, conversations, directions, order } from './conversations';
import { helloAndGoodbye } from './hello';
import { inThePark } from './in-the-park';
import { jobTalks } from './job-talks';
import { myDay } from './my-day';
import { checkingIn, takingCalls } from './industry';
import { project, type ContentRecord } from './record';
import { weekendByTheSea } from './weekend-by-the-sea';

/**
 * The slides of each lesson from the content generator, by project and lesson id. Each file in this folder
 * covers one group of slide types.
 */
export const activityLessons: Record<string, ContentRecord[]> = {
  [`${project}/1`]: [cafe, order, directions],
  [`${project}/2`]: [...inThePark, directions],
  [`${project}/3`]: helloAndGoodbye,
  [`${project}/4`]: [...atTheMarket, cafe],
  [`${project}/5`]: myDay,
  [`${project}/7`]: weekendByTheSea,
  [`${project}/8`]: animalFriends,
  /** The quiz has the activities of lesson 8, but without the translations for true beginners. */
  [`${project}/9`]: animalFriends.map((slide) => ({ ...slide, trueBeginner: undefined })),
  [`${project}/9001`]: checkingIn,
  [`${project}/9002`]: takingCalls,
  ...Object.fromEntries(
    Object.entries(jobTalks).map(([id, slides]) => [`${project}/${id}`, slides]),
  ),
  [`${project}/10`]: conversations(10),
  /** An extremely long lesson, for performance tests. */
  [`${project}/200`]: conversations(200),
};

/** The image and description on a lesson's card. Lessons without an entry here have those of their unit. */
export const lessonCards: Record<string, { image?: string; description: string } | undefined> = {
  [`${project}/2`]: { image: 'park', description: 'Say what people are doing in the park.' },
  [`${project}/3`]: { image: 'hello', description: 'Say hello, goodbye and who you are.' },
  [`${project}/4`]: { image: 'market', description: 'Buy food at the market.' },
  [`${project}/5`]: { image: 'my-day', description: 'Say what you do every day, and when.' },
  [`${project}/7`]: { image: 'sea', description: 'Pack for a weekend by the sea.' },
  [`${project}/9`]: { image: 'nature', description: 'Show what you know about animals.' },
};

/** The content of the course's lessons, by their focus. Lessons with the same focus share their content. */
const lessonsByFocus: Record<string, string | undefined> = {
  Vocabulary: `${project}/4`,
  Grammar: `${project}/5`,
  Listening: `${project}/7`,
  Speaking: `${project}/2`,
};

/** Lessons with their own content, by lesson id. All other lessons share the content for their focus. */
const ownContent: Record<number, string | undefined> = { 1011: `${project}/3` };

export const contentFor = ({ id, focus = '' }: { id: number; focus?: string }) =>
  ownContent[id] ?? lessonsByFocus[focus] ?? `${project}/9`;
