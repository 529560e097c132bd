import { useTranslation } from 'react-i18next';
import { GamificationActivityType } from '../../gamification/game';
import { homeRefreshButton } from '../../home/home-refresh-button';
import { SectionHeader } from '../../home/SectionHeader';
import { useClassProgress } from '../cards/useClassProgress';
import { isBooked } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { PrivateClassSection } from '../../private-classes/banner/PrivateClassSection';
import { LiveClassOnboarding } from './LiveClassOnboarding';
import { LiveClassRevampCarousel } from './LiveClassRevampCarousel';

// Created outside the component, so that the classes don't re-render when the progress in the header changes.
const classes = (
  <>
    <PrivateClassSection />
    <LiveClassRevampCarousel />
  </>
);

export const LiveClassRevampSection = ({ isNew }: { isNew: boolean }) => {
  const { t } = useTranslation();
  const progress = useClassProgress();
  const title = t('studybundle.liveClasses.title');
  const { liveClasses } = useLiveClassContext().state;

  // New students see the onboarding, unless they have already booked a class on another device.
  if (isNew && !liveClasses?.some(isBooked)) {
    return (
      <>
        <SectionHeader title={title} action={homeRefreshButton} />
        <LiveClassOnboarding />
      </>
    );
  }
  return (
    <>
      <SectionHeader
        title={title}
        action={homeRefreshButton}
        showTeacherTypeBanner
        progress={progress}
        gamificationPointsType={GamificationActivityType.COMPLETE_GROUP_CLASS}
      />
      {classes}
    </>
  );
};
