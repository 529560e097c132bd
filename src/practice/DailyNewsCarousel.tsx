import { useTranslation } from 'react-i18next';
import { ImmersionCarousel, type ImmersionCarouselProps } from './carousel/ImmersionCarousel';
import { useOpenActivity } from './carousel/useOpenActivity';
import { CourseContentType } from './immersion-course';

export const DailyNewsCarousel = (props: Partial<ImmersionCarouselProps>) => {
  const { t } = useTranslation();
  return (
    <ImmersionCarousel
      title={t('studybundle.news.title')}
      type={CourseContentType.DAILY_NEWS}
      gamificationCompletionType="COMPLETE_PRACTICE_NEWS"
      goToActivity={useOpenActivity('DailyNews')}
      {...props}
    />
  );
};
