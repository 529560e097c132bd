import { useIsMiniLessonBetaTester } from '../../session';
import { HomeSectionType, type HomeSectionProps } from '../section-type';
import { MeasuredSection } from '../../ui/section/MeasuredSection';
import { LegacyLessonsSection } from './LegacyLessonsSection';
import { MiniLessonSection } from './MiniLessonSection';

/** The home's section with the student's current lessons. */
export const LessonsSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isMiniLessonUser } = useIsMiniLessonBetaTester();
  return (
    <MeasuredSection section={HomeSectionType.LESSON} updateSectionY={updateSectionY}>
      {isMiniLessonUser ? <MiniLessonSection /> : <LegacyLessonsSection />}
    </MeasuredSection>
  );
};
