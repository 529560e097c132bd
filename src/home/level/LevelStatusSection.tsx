import { useIsGamificationEnabled } from '../../gamification/GamificationProvider';
import { LevelStatus } from '../../gamification/home-card/LevelStatus';
import { useUserProgressContext } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { LevelProgress } from '../../ui/section/LevelProgress';
import { SectionPlace } from '../../ui/section/SectionPlace';

/** Where the student is between two levels. */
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
    <SectionPlace section={HomeSectionType.LEVEL} updateSectionY={updateSectionY}>
      {isGamificationEnabled ? (
        <LevelStatus {...status} onInactiveTicketActionPress={onInactiveTicketActionPress} />
      ) : (
        <LevelProgress {...status} usePadding />
      )}
    </SectionPlace>
  );
};
