export * from './game';
export { GamificationPoints, GamificationPointsUnit } from './GamificationPoints';
export {
  GamificationProvider,
  useActivityPoints,
  useGamificationContext,
  useIsGamificationEnabled,
  useRefreshGame,
} from './GamificationProvider';
export { usePointsAwardedEffect, useToast } from './awards/useToast';
