import { View } from 'react-native';
import { useUserProgressContext } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { LevelProgress } from './LevelProgress';

/** Where the student is between two levels. */
export const LevelStatusSection = ({ updateSectionY }: HomeSectionProps) => {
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
      <LevelProgress {...status} usePadding />
    </View>
  );
};
