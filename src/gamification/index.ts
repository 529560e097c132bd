export * from './game';
export { GamificationPoints, GamificationPointsUnit } from './GamificationPoints';
export {
  GamificationProvider,
  useActivityPoints,
  useGamificationContext,
  useIsGamificationEnabled,
} from './GamificationProvider';
