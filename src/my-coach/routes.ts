export const MyCoachRoute = {
  MY_COACH: 'MyCoachScreen',
  MY_COACH_SCHEDULE: 'MyCoachSchedule',
} as const;

export type MyCoachParams = { MyCoachScreen: undefined; MyCoachSchedule: { url: string } };
