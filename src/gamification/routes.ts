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

/** The points and badges of an award, as passed on by the award toast and by notifications. */
export type ToastDetailParams = {
  points?: number;
  badges?: ActivityBadge[] | null;
  overTheLimitActivity?: boolean;
};
