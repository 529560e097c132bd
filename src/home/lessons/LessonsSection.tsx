import { View } from 'react-native';
import { useIsMiniLessonBetaTester } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { LegacyLessonsSection } from './LegacyLessonsSection';
import { MiniLessonSection } from './MiniLessonSection';

/** The way into the course: the student's current lessons. */
export const LessonsSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isMiniLessonUser } = useIsMiniLessonBetaTester();
  return (
    <View
      onLayout={({ nativeEvent }) => updateSectionY(nativeEvent.layout.y, HomeSectionType.LESSON)}
    >
      {isMiniLessonUser ? <MiniLessonSection /> : <LegacyLessonsSection />}
    </View>
  );
};
