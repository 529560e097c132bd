import { useIsMiniLessonBetaTester } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { SectionPlace } from '../../ui/section/SectionPlace';
import { LegacyLessonsSection } from './LegacyLessonsSection';
import { MiniLessonSection } from './MiniLessonSection';

/** The way into the course: the student's current lessons. */
export const LessonsSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isMiniLessonUser } = useIsMiniLessonBetaTester();
  return (
    <SectionPlace section={HomeSectionType.LESSON} updateSectionY={updateSectionY}>
      {isMiniLessonUser ? <MiniLessonSection /> : <LegacyLessonsSection />}
    </SectionPlace>
  );
};
