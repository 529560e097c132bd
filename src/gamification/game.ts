import { isAxiosError } from 'axios';

/** The activities that earn points and badges. */
export const GamificationActivityType = {
  COMPLETE_PRIVATE_CLASS: 'COMPLETE_PRIVATE_CLASS',
  COMPLETE_GROUP_CLASS: 'COMPLETE_GROUP_CLASS',
  COMPLETE_LESSON: 'COMPLETE_LESSON',
  COMPLETE_UNIT: 'COMPLETE_UNIT',
  COMPLETE_PRACTICE: 'COMPLETE_PRACTICE',
  COMPLETE_PRACTICE_PRONUNCIATION: 'COMPLETE_PRACTICE_PRONUNCIATION',
  COMPLETE_PRACTICE_COMMON_EXPRESSION: 'COMPLETE_PRACTICE_COMMON_EXPRESSION',
  COMPLETE_PRACTICE_NEWS: 'COMPLETE_PRACTICE_NEWS',
  COMPLETE_PRACTICE_VIDEO: 'COMPLETE_PRACTICE_VIDEO',
  COMPLETE_PRACTICE_INDUSTRY: 'COMPLETE_PRACTICE_INDUSTRY',
  COMPLETE_LEVEL: 'COMPLETE_LEVEL',
  COMPLETE_WEEKLY_CHALLENGE: 'COMPLETE_WEEKLY_CHALLENGE',
  COMPLETE_SPECIAL_DATE: 'COMPLETE_SPECIAL_DATE',
  COMPLETE_ACCESS: 'COMPLETE_ACCESS',
} as const;
export type GamificationActivityType = keyof typeof GamificationActivityType;

export const GamificationBadgeCategoryType = {
  WEEKLY: 'WEEKLY',
  SPECIAL: 'SPECIAL',
  PERFORMANCE: 'PERFORMANCE',
} as const;
export type GamificationBadgeCategoryType = keyof typeof GamificationBadgeCategoryType;

/** The result of the student's last finished leader board. */
export const GamificationLastLeaderboardResult = {
  PROMOTED: 'PROMOTED',
  DEMOTED: 'DEMOTED',
  REMAINED: 'REMAINED',
} as const;
export type GamificationLastLeaderboardResult = keyof typeof GamificationLastLeaderboardResult;

export type GameProfile = {
  leagueId: number;
  leagueName: string;
  totalPoints?: number;
  lastLeaderBoardResult?: GamificationLastLeaderboardResult | null;
};

export type LeaderBoardMember = {
  id: number | string;
  name: string;
  /** The student's profile image: a Base64 JPEG without the `data:` prefix. */
  image: string;
  totalPoints: number;
  /** Set only on the signed-in student's own entry. */
  contactId?: string;
};

/** A weekly leader board. `members` is sorted by rank, with `undefined` in place of malformed ones. */
export type LeaderBoard = {
  leagueId: number;
  leagueName: string;
  /** Index of the first member who isn't promoted. */
  promotionZoneIndex?: number;
  /** Index of the first member who is demoted. */
  demotionZoneIndex?: number;
  members: (LeaderBoardMember | undefined)[];
};

/** The server sends the leagues in order, beginning with the one where students start. */
export type League = { id: number; uuid: string; name: string };

export type ActivityPointsEntry = { activityType: GamificationActivityType; points: number };

/** Settings of the game. The first `promotionZoneIndex` members of a leader board are promoted. */
export type GamificationSettings = { promotionZoneIndex?: number };

export type ActivityBadge = {
  id: number;
  uuid: string;
  name: string;
  activityType: GamificationActivityType;
  category: GamificationBadgeCategoryType;
  /** Time until the weekly challenge ends. */
  remainingTimeMilliseconds?: number;
};

/** The points and badges just earned, as part of a response about the student's progress. */
export type GamificationAward = {
  awardedPoints?: number;
  awardedBadges?: ActivityBadge[] | null;
  overTheLimitActivity?: boolean;
};

export const GAMIFICATION_DEFAULT_TOP_QUALIFY = 10;

/** Whether a request really failed. A 404 only means that the student has no game yet. */
export const isActualError = (error: unknown) =>
  !!error && !(isAxiosError(error) && error.response?.status === 404);

/** Whether a response contains points or badges that the student has just earned. */
export const hasGamificationData = (body: unknown) => {
  if (typeof body !== 'object' || body === null) return false;
  const { awardedPoints, awardedBadges }: GamificationAward = body;
  return !!awardedPoints || (awardedBadges !== undefined && awardedBadges !== null);
};

/** The points of an activity, or -1 if they are unknown. */
export const pointsOf = (
  entries: ActivityPointsEntry[] | null | undefined,
  type: GamificationActivityType,
) => entries?.find(({ activityType }) => activityType === type)?.points ?? -1;

/** The game's day as MMDDYYYY. Its time zone is UTC-5 all year, without daylight saving time. */
export const gameDate = (at: number) => {
  const [year, month, day] = new Date(at - 5 * 3_600_000).toISOString().slice(0, 10).split('-');
  return month + day + year;
};

/** URL of the image of a badge or a league. */
export const getGameImageUrl = (
  bucket: string,
  kind: 'badges/highres' | 'badges/lowres' | 'leagues/highres',
  uuid: string,
) => `${bucket}gamification/${kind}/${encodeURIComponent(uuid)}.png`;
