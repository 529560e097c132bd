import { isAxiosError } from 'axios';

/** What earns points and badges. */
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

/** How a student's last finished leader board ended. */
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
  /** The picture: a JPEG as Base64, without a prefix. */
  image: string;
  totalPoints: number;
  /** Stands on the student's own entry only. */
  contactId?: string;
};

/**
 * The members in order of rank; the zones begin and end at places in that list. Of some only the rank is
 * known.
 */
export type LeaderBoard = {
  leagueId: number;
  leagueName: string;
  promotionZoneIndex?: number;
  demotionZoneIndex?: number;
  members: (LeaderBoardMember | undefined)[];
};

/** Leagues come in order, the one where students start first. */
export type League = { id: number; uuid: string; name: string };

export type ActivityPointsEntry = { activityType: GamificationActivityType; points: number };

/** How many places at the top of a leader board lead to the next league. */
export type GamificationSettings = { promotionZoneIndex?: number };

export type ActivityBadge = {
  id: number;
  uuid: string;
  name: string;
  activityType: GamificationActivityType;
  category: GamificationBadgeCategoryType;
  /** The time until the weekly challenge ends. */
  remainingTimeMilliseconds?: number;
};

/** What an answer about progress says the student has just earned. */
export type GamificationAward = {
  awardedPoints?: number;
  awardedBadges?: ActivityBadge[] | null;
  overTheLimitActivity?: boolean;
};

export const GAMIFICATION_DEFAULT_TOP_QUALIFY = 10;

/** Only a 404 says that a student has no game yet: whoever can't be asked may have played for months. */
export const isActualError = (error: unknown) =>
  !!error && !(isAxiosError(error) && error.response?.status === 404);

/** Whether an answer, of whichever request, changes the student's standing. */
export const hasGamificationData = (body: unknown) => {
  if (typeof body !== 'object' || body === null) return false;
  const { awardedPoints, awardedBadges }: GamificationAward = body;
  return !!awardedPoints || (awardedBadges !== undefined && awardedBadges !== null);
};

/** The points of an activity; -1 when none are known. */
export const pointsOf = (
  entries: ActivityPointsEntry[] | null | undefined,
  type: GamificationActivityType,
) => entries?.find(({ activityType }) => activityType === type)?.points ?? -1;

/** The day by the game's clock, which knows no summer time: MMDDYYYY. */
export const gameDate = (at: number) => {
  const [year, month, day] = new Date(at - 5 * 3_600_000).toISOString().slice(0, 10).split('-');
  return month + day + year;
};

/** A badge's or a league's picture in the school's file store. */
export const pictureOf = (
  bucket: string,
  kind: 'badges/highres' | 'badges/lowres' | 'leagues/highres',
  uuid: string,
) => `${bucket}gamification/${kind}/${encodeURIComponent(uuid)}.png`;
