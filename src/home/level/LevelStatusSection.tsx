import { View } from 'react-native';
import { useIsGamificationEnabled } from '../../gamification/GamificationProvider';
import { LevelStatus } from '../../gamification/home-card/LevelStatus';
import { useUserProgressContext } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { LevelProgress } from './LevelProgress';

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
    <View
      onLayout={({ nativeEvent }) => updateSectionY(nativeEvent.layout.y, HomeSectionType.LEVEL)}
    >
      {isGamificationEnabled ? (
        <LevelStatus {...status} onInactiveTicketActionPress={onInactiveTicketActionPress} />
      ) : (
        <LevelProgress {...status} usePadding />
      )}
    </View>
  );
};
