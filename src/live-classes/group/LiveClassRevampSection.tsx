import { useTranslation } from 'react-i18next';
import { GamificationActivityType } from '../../gamification/game';
import { SectionHeader } from '../../home/header/SectionHeader';
import { useClassProgress } from '../cards/useClassProgress';
import { PrivateClassSection } from '../private/PrivateClassSection';
import { LiveClassSchedule } from '../schedule/LiveClassSchedule';
import { useKravelConfigContext, useProfileContext } from '../../session';
import { LiveClassOnboarding } from './LiveClassOnboarding';
import { LiveClassRevampCarousel } from './LiveClassRevampCarousel';

export const LiveClassRevampSection = () => {
  const { t } = useTranslation();
  const { liveClassOnboardingEnabled } = useKravelConfigContext();
  const { id, lcOnboardingTaken } = useProfileContext().profile;
  const progress = useClassProgress();
  const title = t('studybundle.liveClasses.title');

  // Without a profile nobody knows whether the student is new.
  if (liveClassOnboardingEnabled && id && !lcOnboardingTaken) {
    return (
      <>
        <SectionHeader title={title} />
        <LiveClassOnboarding />
      </>
    );
  }
  return (
    <>
      <SectionHeader
        title={title}
        showTeacherTypeBanner
        progress={progress}
        gamificationPointsType={GamificationActivityType.COMPLETE_GROUP_CLASS}
      />
      <PrivateClassSection />
      <LiveClassRevampCarousel />
      <LiveClassSchedule />
    </>
  );
};
