import { VTTag } from '@talkvane/components';
import { useTranslation } from 'react-i18next';

type Props = { comingSoon?: boolean; enrolled: boolean; recommended: boolean };

/** What sets a track apart, if anything does. */
export const TrackTag = ({ comingSoon = false, enrolled, recommended }: Props) => {
  const { t } = useTranslation();
  if (comingSoon) return <VTTag type="white">{t('vtrn.pc.tags.comingSoon')}</VTTag>;
  if (enrolled) return <VTTag type="primaryGhost">{t('vtrn.pc.tags.enrolled')}</VTTag>;
  if (recommended) return <VTTag type="primaryDark">{t('vtrn.pc.tags.recommended')}</VTTag>;
  return null;
};
