/** The game's leagues, from the lowest to the highest. */
export const leagues = [
  'Strollers',
  'Cyclists',
  'Drivers',
  'Train Riders',
  'Sailors',
  'Balloonists',
  'Pilots',
  'Astronauts',
].map((name, index) => ({
  id: index + 1,
  uuid: name.toLowerCase().replace(' ', '-'),
  name,
}));

/**
 * Positions on a leader board, counted from 0. Students before `PROMOTION_ZONE` move up a league, students
 * from `DEMOTION_ZONE` on move down.
 */
export const PROMOTION_ZONE = 10;
export const DEMOTION_ZONE = 20;

export const activityPoints = {
  COMPLETE_PRIVATE_CLASS: 60,
  COMPLETE_GROUP_CLASS: 50,
  COMPLETE_LESSON: 20,
  COMPLETE_UNIT: 40,
  COMPLETE_PRACTICE: 10,
  COMPLETE_PRACTICE_PRONUNCIATION: 15,
  COMPLETE_PRACTICE_COMMON_EXPRESSION: 10,
  COMPLETE_PRACTICE_NEWS: 15,
  COMPLETE_PRACTICE_VIDEO: 10,
  COMPLETE_PRACTICE_INDUSTRY: 25,
  COMPLETE_LEVEL: 200,
} as const;

export type ScoredActivity = keyof typeof activityPoints;

const badge = (
  id: number,
  uuid: string,
  name: string,
  activityType: string,
  category: 'WEEKLY' | 'SPECIAL' | 'PERFORMANCE',
) => ({ id, uuid, name, activityType, category });

/** The badges of the weekly challenge. Each week uses the next one. */
export const weeklyBadges = [
  badge(1, 'golden-compass', 'Golden Compass', 'COMPLETE_WEEKLY_CHALLENGE', 'WEEKLY'),
  badge(2, 'lucky-suitcase', 'Lucky Suitcase', 'COMPLETE_WEEKLY_CHALLENGE', 'WEEKLY'),
  badge(3, 'red-balloon', 'Red Balloon', 'COMPLETE_WEEKLY_CHALLENGE', 'WEEKLY'),
  badge(4, 'lighthouse', 'Lighthouse', 'COMPLETE_WEEKLY_CHALLENGE', 'WEEKLY'),
];

export const otherBadges = [
  badge(11, 'lesson-learned', 'Lesson Learned', 'COMPLETE_LESSON', 'PERFORMANCE'),
  badge(12, 'unit-finisher', 'Unit Finisher', 'COMPLETE_UNIT', 'PERFORMANCE'),
  badge(13, 'level-climber', 'Level Climber', 'COMPLETE_LEVEL', 'PERFORMANCE'),
  badge(14, 'good-company', 'Good Company', 'COMPLETE_GROUP_CLASS', 'PERFORMANCE'),
  badge(15, 'one-to-one', 'One to One', 'COMPLETE_PRIVATE_CLASS', 'PERFORMANCE'),
  badge(21, 'happy-new-year', 'Happy New Year', 'COMPLETE_SPECIAL_DATE', 'SPECIAL'),
  badge(22, 'welcome-aboard', 'Welcome Aboard', 'COMPLETE_ACCESS', 'SPECIAL'),
];

export type Badge = (typeof otherBadges)[number];

type BoardMember = { id: string; name: string; imageFile: string; totalPoints: number };

/** The other members of every leader board. Their points never change. */
const rivals: [name: string, points: number][] = [
  ['Camila Rojas', 480],
  ['Mateus Lima', 455],
  ['Zeynep Arslan', 430],
  ['Diego Herrera', 395],
  ['Julia Martins', 360],
  ['Emre Yildiz', 335],
  ['Valentina Cruz', 290],
  ['Rafael Souza', 275],
  ['Sofia Mendez', 250],
  ['Can Demir', 235],
  ['Lucia Vega', 210],
  ['Pedro Alves', 190],
  ['Elif Sahin', 175],
  ['Andres Mora', 150],
  ['Beatriz Rocha', 135],
  ['Tomas Silva', 120],
  ['Selin Aydin', 95],
  ['Bruno Dias', 80],
  ['Paula Reyes', 65],
  ['Hugo Navarro', 50],
  ['Merve Koc', 35],
  ['Kerem Polat', 25],
  ['Larissa Gomes', 10],
  ['Nico Castro', 0],
];

export type Game = {
  leagueId: number;
  totalPoints: number;
  /** Undefined until the student earns the first points of the week, and so joins a leader board. */
  weekPoints?: number;
  lastLeaderBoardResult?: 'PROMOTED' | 'DEMOTED' | 'REMAINED';
  /** The number of times that each badge was earned, by its uuid. */
  badges: Map<string, number>;
};

export const createGames = () => ({
  /** The number of the current game week. Undefined before the first request. */
  week: undefined as number | undefined,
  /** Today, as the number of days since the first game week began. Each request updates it. */
  day: 0,
  rivals: rivals.map(([name, totalPoints], index): BoardMember => ({
    id: `rival-${index + 1}`,
    name,
    imageFile: `face-${(index % 8) + 1}.jpg`,
    totalPoints,
  })),
  /** The students who have earned points, by person id. */
  students: new Map<number, Game>([
    // Maria is seventh of 25 on the leader board.
    [
      1001,
      {
        leagueId: 3,
        totalPoints: 1840,
        weekPoints: 320,
        badges: new Map([
          ['lesson-learned', 57],
          ['unit-finisher', 11],
          ['level-climber', 1],
          ['golden-compass', 2],
          ['welcome-aboard', 1],
        ]),
      },
    ],
    // Deniz moved up last week, and has no points yet this week.
    [
      1003,
      {
        leagueId: 2,
        totalPoints: 320,
        lastLeaderBoardResult: 'PROMOTED',
        badges: new Map([['lesson-learned', 1]]),
      },
    ],
    // Omar has no `lastLeaderBoardResult`, because he earned his last points long ago.
    [1007, { leagueId: 5, totalPoints: 12345, badges: new Map([['level-climber', 2]]) }],
    [1008, { leagueId: 4, totalPoints: 905, lastLeaderBoardResult: 'REMAINED', badges: new Map() }],
    [1009, { leagueId: 1, totalPoints: 140, lastLeaderBoardResult: 'DEMOTED', badges: new Map() }],
  ]),
});
