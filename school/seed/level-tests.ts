import type { LevelTestType } from '@talkvane/shared-types';

/** A student's latest result in a level test, with the number of attempts. */
type LevelTest = {
  personId: number;
  levelNum: number;
  testType: LevelTestType;
  testScorePercentage: number;
  attempt: number;
  status: 'PASSED' | 'FAILED';
  lastUpdatedDate: string;
};

export const createLevelTests = (): LevelTest[] => {
  const test = (
    personId: number,
    levelNum: number,
    testType: LevelTestType,
    testScorePercentage: number,
    day: string,
    attempt = 1,
  ): LevelTest => ({
    personId,
    levelNum,
    testType,
    testScorePercentage,
    attempt,
    status: testScorePercentage >= 60 ? 'PASSED' : 'FAILED',
    // Noon in UTC has the same date in almost all time zones, so the app shows the right date.
    lastUpdatedDate: `${day}T12:00:00Z`,
  });
  return [
    test(1001, 1, 'MID_LEVEL', 67, '2024-04-08'),
    test(1001, 1, 'END_OF_LEVEL', 83, '2024-06-21', 2),
    test(1007, 2, 'END_OF_LEVEL', 100, '2023-11-03'),
    test(1007, 3, 'MID_LEVEL', 100, '2024-05-17'),
    test(1007, 3, 'END_OF_LEVEL', 67, '2024-08-30'),
    test(1007, 4, 'MID_LEVEL', 33, '2024-11-12'),
  ];
};
