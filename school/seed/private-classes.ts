import { FREE_FORM_LESSON_UUID } from '@talkvane/shared-types';

/** Creates a track of private classes: a series of lessons at one level. */
const track = (
  uuid: string,
  levelNum: number,
  lessons: string[],
  more: { recommended?: boolean; comingSoon?: boolean; active?: boolean } = {},
) => ({
  uuid,
  level: { uuid: `level.${levelNum}.uuid` },
  active: true,
  recommended: false,
  comingSoon: false,
  lessons,
  ...more,
});

export const trackCategories = [
  {
    uuid: 'everyday-english',
    tracks: [
      track('first-steps', 1, [
        'Say who you are',
        'Talk about your family',
        'What time is it?',
        'At the café',
        'Your daily routine',
      ]),
      track(
        'small-talk',
        2,
        [
          'Break the ice',
          'Weather and weekends',
          'Invite a friend',
          'Tell a short story',
          'End a conversation politely',
          'Catch up by phone',
        ],
        { recommended: true },
      ),
      track('travel-talk', 3, [
        'Check in at the airport',
        'Ask for directions',
        'Solve a problem at the hotel',
        'Recommend a place',
      ]),
      track('table-talk', 3, [
        'Order for everyone',
        'Say what you like',
        'Share a recipe',
        'Who pays the bill?',
      ]),
    ],
  },
  {
    uuid: 'business-english',
    tracks: [
      track('job-interview', 4, [
        'Present yourself',
        'Strengths and weaknesses',
        'Tell about a success',
        'Ask good questions',
        'Talk about pay',
      ]),
      track('meetings', 4, ['Open a meeting', 'Give your opinion', 'Disagree politely', 'Sum up']),
      track('phone-calls', 4, ['Answer a call', 'Leave a message', 'Ask again', 'Find a date']),
      track('presentations', 5, ['Begin strongly', 'Describe a chart'], { comingSoon: true }),
      track('business-letters', 4, ['Dear Sir or Madam'], { active: false }),
    ],
  },
  {
    uuid: 'exam-practice',
    tracks: [
      track('exam-speaking', 5, ['Describe a picture', 'Give reasons', 'Compare two ideas']),
      track('exam-pictures', 4, ['People and places', 'What happens next?', 'Two pictures']),
      track('exam-opinions', 5, ['Say what you think', 'Agree in part', 'Decide together']),
    ],
  },
];

export const tracks = trackCategories.flatMap((category) => category.tracks);

/** The lessons of all tracks. The first one has an open topic, and belongs to every track. */
export const trackLessons = [
  {
    id: 0,
    uuid: FREE_FORM_LESSON_UUID,
    track: undefined,
    sequence: 0,
    name: 'Talk about anything',
  },
  ...tracks.flatMap(({ uuid, lessons }, trackIndex) =>
    lessons.map((name, index) => ({
      id: (trackIndex + 1) * 100 + index + 1,
      uuid: `${uuid}-${index + 1}`,
      track: uuid,
      sequence: index + 1,
      name,
    })),
  ),
];

/** A private class that a student took. `teacherFeedback` is undefined until the teacher writes it. */
export type ClassFeedback = {
  uuid: string;
  classroomId: number;
  studentId: number;
  lessonId: number;
  teacherId: number;
  dateOfClass: number[];
  teacherFeedback?: string;
};

export const createPrivateClasses = () => ({
  /** The chosen track of each student, by person id. */
  selectedTracks: new Map([
    [1001, 'small-talk'],
    [1007, 'job-interview'],
  ]),
  scheduled: [
    { classroomId: 70005, studentId: 1001, lessonId: 204, teacherId: 1900, inHours: 3 },
    { classroomId: 70006, studentId: 1007, lessonId: 502, teacherId: 1900, inHours: 26 },
  ],
  feedbacks: [
    {
      uuid: 'feedback-1',
      classroomId: 70001,
      studentId: 1001,
      lessonId: 201,
      teacherId: 1900,
      dateOfClass: [2024, 7, 2, 18, 0],
      teacherFeedback:
        'Maria, you started the conversation with confidence. Practice the past tense: "I went" or "I have gone", not "I have went". Next time, ask one more question before you change the topic.',
    },
    {
      uuid: 'feedback-2',
      classroomId: 70002,
      studentId: 1001,
      lessonId: 202,
      teacherId: 1900,
      dateOfClass: [2024, 7, 9, 18, 0],
      teacherFeedback:
        'Great work on the weather words. Your "th" is much clearer now. Keep reading aloud for five minutes a day.',
    },
    {
      uuid: 'feedback-3',
      classroomId: 70003,
      studentId: 1001,
      lessonId: 203,
      teacherId: 1900,
      dateOfClass: [2024, 7, 16, 18, 0],
    },
    {
      uuid: 'feedback-4',
      classroomId: 70004,
      studentId: 1007,
      lessonId: 501,
      teacherId: 1900,
      dateOfClass: [2024, 9, 12, 12, 30],
      teacherFeedback:
        'A clear and friendly introduction. Shorten it to one minute and finish with what you want to do next.',
    },
  ] as ClassFeedback[],
});
