import type { ActivityBadge } from './game';

export const GamificationRoute = {
  GAMIFICATION: 'Gamification',
  BADGE_DETAIL: 'BadgeDetail',
} as const;

export type GamificationParams = {
  Gamification: undefined;
  BadgeDetail: {
    type?: string;
    badgeUrl?: string;
    name?: string;
    uuid?: string;
    hasTopDescription?: boolean;
  };
};

/** What was earned, as the award toast and notifications tell it. */
export type ToastDetailParams = {
  points?: number;
  badges?: ActivityBadge[] | null;
  overTheLimitActivity?: boolean;
};
