type ImageName =
  | 'people'
  | 'home'
  | 'food'
  | 'work'
  | 'city'
  | 'travel'
  | 'shopping'
  | 'health'
  | 'nature'
  | 'media';

const plan: [unit: string, image: ImageName][][] = [
  [
    ['This is me', 'people'],
    ['My family', 'home'],
    ['Numbers and time', 'media'],
    ['Food and drinks', 'food'],
    ['My day', 'work'],
    ['Around town', 'city'],
    ['Clothes and colors', 'shopping'],
    ['Weather and seasons', 'nature'],
    ['Free time', 'media'],
    ['A short trip', 'travel'],
  ],
  [
    ['Meeting new people', 'people'],
    ['My week', 'people'],
    ['Shopping for gifts', 'shopping'],
    ['Getting around', 'city'],
    ['At the doctor', 'health'],
    ['Jobs and workplaces', 'work'],
    ['Plans with friends', 'people'],
    ['Last weekend', 'nature'],
    ['My home', 'home'],
    ['Booking a hotel', 'travel'],
  ],
  [
    ['Travel stories', 'travel'],
    ['Renting an apartment', 'home'],
    ['Healthy habits', 'health'],
    ['The job interview', 'work'],
    ['Movies and music', 'media'],
    ['Giving directions', 'city'],
    ['Complaints and returns', 'shopping'],
    ['Animals and nature', 'nature'],
    ['Family celebrations', 'people'],
    ['Cooking together', 'food'],
  ],
  [
    ['First impressions', 'people'],
    ['Working from home', 'work'],
    ['City or country?', 'city'],
    ['Street food', 'food'],
    ['Sports and injuries', 'health'],
    ['Moving house', 'home'],
    ['In the news', 'media'],
    ['Lost luggage', 'travel'],
    ['Online shopping', 'shopping'],
    ['Saving energy', 'nature'],
  ],
  [
    ['Friends for life', 'people'],
    ['Leading a meeting', 'work'],
    ['Local traditions', 'food'],
    ['Public transport', 'city'],
    ['Stress and sleep', 'health'],
    ['Advertising', 'media'],
    ['Money matters', 'shopping'],
    ['Neighbors', 'home'],
    ['Living abroad', 'travel'],
    ['Extreme weather', 'nature'],
  ],
  [
    ['Small talk that works', 'people'],
    ['Negotiating', 'work'],
    ['Cities of tomorrow', 'city'],
    ['Food and science', 'food'],
    ['Mind and body', 'health'],
    ['True or false news', 'media'],
    ['Fair trade', 'shopping'],
    ['Smart homes', 'home'],
    ['Slow travel', 'travel'],
    ['Endangered species', 'nature'],
  ],
  [
    ['Body language', 'people'],
    ['Starting a business', 'work'],
    ['Architecture', 'city'],
    ['A taste of history', 'food'],
    ['Medical advances', 'health'],
    ['Telling a story', 'media'],
    ['The psychology of buying', 'shopping'],
    ['Generations at home', 'home'],
    ['Expeditions', 'travel'],
    ['Oceans', 'nature'],
  ],
  [
    ['Humor and irony', 'people'],
    ['Leadership', 'work'],
    ['Urban legends', 'city'],
    ['Critics at the table', 'food'],
    ['Ethics in medicine', 'health'],
    ['Art and opinion', 'media'],
    ['Economics for everyone', 'shopping'],
    ['What makes a home', 'home'],
    ['Space travel', 'travel'],
    ['Climate and choices', 'nature'],
  ],
];

const parts = ['Vocabulary', 'Grammar', 'Listening', 'Speaking'];

export type Lesson = {
  id: number;
  type: 'Lesson' | 'Unit Assessment';
  name: string;
  /** The part and its focus, such as "Part 2" and "Grammar". The quiz at the end of a unit has neither. */
  part?: string;
  focus?: string;
  description: string;
  image: ImageName;
  /** The id of this lesson in the older slide format. */
  slides: string;
};

const lessonId = (level: number, unit: number, lesson: number) =>
  (level * 100 + unit) * 10 + lesson;
const slidesId = (level: number, unit: number, lesson: number) =>
  Buffer.from(JSON.stringify({ lesson: `${lesson}`, unit: `${unit}`, level: `${level}` })).toString(
    'base64',
  );

const lessonsOf = (level: number, number: number, unit: string, image: ImageName): Lesson[] => [
  ...parts.map((focus, index) => ({
    id: lessonId(level, number, index + 1),
    type: 'Lesson' as const,
    name: unit,
    part: `Part ${index + 1}`,
    focus,
    description: `${focus} practice: ${unit.toLowerCase()}.`,
    image,
    slides: slidesId(level, number, index + 1),
  })),
  {
    id: lessonId(level, number, 5),
    type: 'Unit Assessment',
    name: `Review Quiz ${number}`,
    description: `Show what you learned in "${unit}".`,
    image,
    slides: slidesId(level, number, 5),
  },
];

/** The English course: levels with units and lessons. Not in the database, because it never changes. */
export const levels = plan.map((units, level) => ({
  id: `level.${level + 1}.uuid`,
  levelNum: level + 1,
  name: `Level ${level + 1}`,
  units: units.map(([description, image], unit) => {
    const id = (level + 1) * 100 + unit + 1;
    return {
      id,
      name: `Unit ${unit + 1}`,
      description,
      lessons: lessonsOf(level + 1, unit + 1, description, image),
    };
  }),
}));

export type Level = (typeof levels)[number];
export type LessonStatus = 'NOT_STARTED' | 'ACTIVE' | 'COMPLETE';

/** The number of finished units in a level. The next one is the student's current unit. */
export const countFinishedUnits = (lessons: Map<number, LessonStatus>, { units }: Level) => {
  const current = units.findIndex((unit) =>
    unit.lessons.some(({ id }) => lessons.get(id) !== 'COMPLETE'),
  );
  return current < 0 ? units.length : current;
};

/**
 * The lesson statuses of a student who has finished `units` units of a level, and `lessons` lessons of the
 * next unit.
 */
export const lessonProgress = (levelNum: number, units: number, lessons = 0) => {
  const all = levels[levelNum - 1].units;
  const done = [
    ...all.slice(0, units).flatMap((unit) => unit.lessons),
    ...(all[units]?.lessons.slice(0, lessons) ?? []),
  ];
  const statuses = new Map<number, LessonStatus>(done.map((lesson) => [lesson.id, 'COMPLETE']));
  const next = all[units]?.lessons[lessons];
  if (lessons && next) statuses.set(next.id, 'ACTIVE');
  return statuses;
};
