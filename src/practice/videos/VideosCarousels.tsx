import { useTranslation } from 'react-i18next';
import { useKravelConfigContext } from '../../session';
import { EcVideosCarousel } from './EcVideosCarousel';

export const businessTopics = [
  'Business',
  'CEOs',
  'Companies',
  'Earnings Calls',
  'Engineering',
  'Finance',
  'Presentations',
  'Telephone',
  'Working',
];

/** All videos, except business videos if those have a carousel of their own. */
export const VideosCarousel = () => {
  const { t } = useTranslation();
  const { industrySpecificContentEnabled } = useKravelConfigContext();
  return (
    <EcVideosCarousel
      title={t('studybundle.videos.title')}
      excludedTopics={industrySpecificContentEnabled ? undefined : businessTopics}
    />
  );
};

export const BusinessVideosCarousel = () => {
  const { t } = useTranslation();
  return (
    <EcVideosCarousel
      title={t('studybundle.businessVideos.title')}
      includedTopics={businessTopics}
    />
  );
};
