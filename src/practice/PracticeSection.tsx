import { videoLessons } from '@talkvane/platform';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionHeader } from '../home/SectionHeader';
import { HomeSectionType, type HomeSectionProps } from '../home/section-type';
import { MeasuredSection } from '../ui/section/MeasuredSection';
import { useKravelConfigContext, useUserProgressContext } from '../session';
import { CommonExpressionsCarousel } from './CommonExpressionsCarousel';
import { DailyNewsCarousel } from './DailyNewsCarousel';
import { IndustryContentSection } from './industry/IndustryContentSection';
import { RenderProgressively } from './RenderProgressively';
import { PronunciationsCarousel } from './PronunciationsCarousel';
import { BusinessVideosCarousel, VideosCarousel } from './videos/VideosCarousels';

/** The home's section with short activities in addition to the lessons. */
export const PracticeSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { t } = useTranslation();
  const { practiceTaken, practiceRequired } = useUserProgressContext().userProgress ?? {};
  const { industrySpecificContentEnabled } = useKravelConfigContext();
  const hasVideos = videoLessons.areInBuild();
  const progress = useMemo(
    () => ({ taken: practiceTaken, required: practiceRequired }),
    [practiceTaken, practiceRequired],
  );
  return (
    <MeasuredSection section={HomeSectionType.PRONUNCIATIONS} updateSectionY={updateSectionY}>
      <SectionHeader title={t('studybundle.practices.title')} progress={progress} />
      <RenderProgressively>
        <PronunciationsCarousel />
        <DailyNewsCarousel />
        <CommonExpressionsCarousel />
        {hasVideos && <VideosCarousel />}
        {industrySpecificContentEnabled ? (
          <IndustryContentSection />
        ) : (
          hasVideos && <BusinessVideosCarousel />
        )}
      </RenderProgressively>
    </MeasuredSection>
  );
};
