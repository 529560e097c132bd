import { useTranslation } from 'react-i18next';
import { homeRefreshButton } from '../../home/home-refresh-button';
import { SectionHeader } from '../../home/SectionHeader';
import { LiveClassCarousel } from './LiveClassCarousel';
import { useClassProgress } from '../cards/useClassProgress';

/** Live classes in the old layout, for students who don't have the new one yet. */
export const LegacyLiveClassSection = () => {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader
        action={homeRefreshButton}
        title={t('studybundle.liveClasses.title')}
        progress={useClassProgress()}
      />
      <LiveClassCarousel />
    </>
  );
};
