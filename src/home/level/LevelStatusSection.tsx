import { useIsGamificationEnabled } from '../../gamification/GamificationProvider';
import { LevelStatus } from '../../gamification/home-card/LevelStatus';
import { useUserProgressContext } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { LevelProgress } from '../../ui/section/LevelProgress';
import { MeasuredSection } from '../../ui/section/MeasuredSection';

/** The student's progress from the current level to the next. */
export const LevelStatusSection = ({
  updateSectionY,
  onInactiveTicketActionPress,
}: HomeSectionProps) => {
  const isGamificationEnabled = useIsGamificationEnabled();
  const { userProgress } = useUserProgressContext();
  const status = {
    level: userProgress?.levelNumber,
    nextLevel: userProgress?.nextLevelNumber,
    progress: Math.round(userProgress?.levelProgressPercent ?? 0) / 100,
  };
  return (
    <MeasuredSection section={HomeSectionType.LEVEL} updateSectionY={updateSectionY}>
      {isGamificationEnabled ? (
        <LevelStatus {...status} onInactiveTicketActionPress={onInactiveTicketActionPress} />
      ) : (
        <LevelProgress {...status} usePadding />
      )}
    </MeasuredSection>
  );
};
