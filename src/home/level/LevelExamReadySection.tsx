import { useUserProgressContext } from '../../session';
import { LevelExamReady } from './LevelExamReady';

/** The way to the exam at the end of the level, once everything before it is done. */
export const LevelExamReadySection = () => {
  const { userProgress } = useUserProgressContext();
  if (!userProgress?.showLevelTest) return null;
  return <LevelExamReady levelNum={Number(userProgress.levelNumber)} />;
};
