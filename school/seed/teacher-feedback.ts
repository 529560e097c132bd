import { subDays } from 'date-fns';
import { wallTime } from '../classes/wall-time';

export type FeedbackRequest = {
  id: number;
  studentId: number;
  requestType: string;
  text: string;
  date: number[];
  feedbackStart?: number[];
  levelNumber: number;
  /** Absent until a teacher finds the time. */
  response?: {
    id: number;
    date: number[];
    text: string;
    teacherId: number;
    teacherName: string;
    testScorePercentage?: number;
    rating?: number;
  };
};

const tessa = { teacherId: 1900, teacherName: 'Tessa Moore' };
const samuel = { teacherId: 1902, teacherName: 'Samuel Okoro' };
const laura = { teacherId: 1903, teacherName: 'Laura Kim' };

/** What students asked of their teachers, and what these wrote. */
export const createFeedbackRequests = (now = new Date()): FeedbackRequest[] => {
  const daysAgo = (days: number) => wallTime(subDays(now, days));
  let id = 6000;
  const ask = (
    studentId: number,
    levelNumber: number,
    requestType: string,
    days: number,
    text: string,
    response?: { id: number; text: string; testScorePercentage?: number; rating?: number },
    teacher = tessa,
  ): FeedbackRequest => ({
    id: (id += 1),
    studentId,
    requestType,
    text,
    date: daysAgo(days),
    feedbackStart: daysAgo(days),
    levelNumber,
    response: response && { ...response, ...teacher, date: daysAgo(days - 1) },
  });
  return [
    ask(1001, 2, 'Ask a Teacher', 1, 'When do I say "much", and when "many"?'),
    ask(1001, 2, 'Live Class Feedback', 5, 'Private Class: At the café', {
      id: 7001,
      text: 'You ordered for the whole table, and in full sentences. Keep asking when a word is new!',
    }),
    ask(
      1001,
      2,
      'Writing Feedback',
      12,
      'My last holiday was in Oaxaca. We eat a lot of mole.',
      {
        id: 7011,
        text: 'A lovely text. One thing: it is over, so "we ate a lot of mole".',
        rating: 5,
      },
      samuel,
    ),
    ask(1001, 2, 'Ask a Teacher', 20, 'What does "to hang out" mean?', {
      id: 7012,
      text: 'To spend free time with someone, without a plan: "We hung out at the park."',
    }),
    ask(
      1001,
      1,
      'Level Test Feedback',
      40,
      'Level 1',
      {
        id: 7013,
        text: 'Well done! Your listening is strong. Read a little every day for the next level.',
        testScorePercentage: 83,
      },
      laura,
    ),
    ask(1003, 3, 'Live Class Feedback', 3, 'Travel talk', {
      id: 7003,
      text: 'You found your way through the whole airport. Next time, try longer answers.',
    }),
    ask(1007, 3, 'Mid-Level Test Feedback', 200, 'Level 3', {
      id: 7007,
      text: 'Clear and correct. Watch the ends of your words when you speak fast.',
      testScorePercentage: 100,
    }),
  ];
};

const criterion = (id: number, category: string, name: string, description: string) => ({
  id,
  category,
  liveClassCriteriaPerformanceDTO: { name, description },
});

/** How teachers grade a live class, by the id of their response. */
export const classCriteria = new Map([
  [
    7001,
    {
      nextLessonName: 'Your daily routine',
      liveClassCriteriaList: [
        criterion(1, 'Speaking', 'Fluency: good', 'You speak without long pauses.'),
        criterion(2, 'Vocabulary', 'Range: very good', 'You know the words for food and drink.'),
        criterion(3, 'Speaking', 'Pronunciation: good', 'Practise the "th" of "three".'),
      ],
    },
  ],
  [
    7003,
    {
      nextLessonName: 'Solve a problem at the hotel',
      liveClassCriteriaList: [
        criterion(4, 'Speaking', 'Fluency: fair', 'Take your time: pauses are fine.'),
      ],
    },
  ],
]);

/** What a teacher writes after a class that was taken while the school runs. */
export const classNotes = [
  'Thank you for a lively class! You asked questions and listened to the answers. Next time, use two new phrases from the slides.',
  'You spoke clearly and took your time. Watch the past tense: "I have gone", not "I have went".',
  'Great ideas today! Link them with "because", "so" and "but", and your sentences will grow.',
  'You kept talking when a word was missing: well done. Read the slides aloud once more for your pronunciation.',
];
