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
