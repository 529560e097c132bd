import { useTranslation } from 'react-i18next';
import { GamificationActivityType } from '../../gamification/game';
import { SectionHeader } from '../../home/header/SectionHeader';
import { useClassProgress } from '../cards/useClassProgress';
import { PrivateClassSection } from '../private/PrivateClassSection';
import { LiveClassSchedule } from '../schedule/LiveClassSchedule';
import { LiveClassRevampCarousel } from './LiveClassRevampCarousel';

export const LiveClassRevampSection = () => {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader
        title={t('studybundle.liveClasses.title')}
        progress={useClassProgress()}
        gamificationPointsType={GamificationActivityType.COMPLETE_GROUP_CLASS}
      />
      <PrivateClassSection />
      <LiveClassRevampCarousel />
      <LiveClassSchedule />
    </>
  );
};
