import { useTranslation } from 'react-i18next';
import { ImmersionCarousel, type ImmersionCarouselProps } from './carousel/ImmersionCarousel';
import { useOpenActivity } from './carousel/useOpenActivity';
import { CourseContentType } from './immersion-course';

export const CommonExpressionsCarousel = (props: Partial<ImmersionCarouselProps>) => {
  const { t } = useTranslation();
  return (
    <ImmersionCarousel
      title={t('studybundle.idioms.title')}
      type={CourseContentType.IDIOMS}
      gamificationCompletionType="COMPLETE_PRACTICE_COMMON_EXPRESSION"
      goToActivity={useOpenActivity('Idioms')}
      {...props}
    />
  );
};
