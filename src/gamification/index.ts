export * from './game';
export { GamificationPoints, GamificationPointsUnit } from './GamificationPoints';
export {
  GamificationProvider,
  useActivityPoints,
  useGamificationContext,
  useIsGamificationEnabled,
} from './GamificationProvider';
export { useAwardSound, usePointsAwardedEffect, useToast } from './awards/useToast';
