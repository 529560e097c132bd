import { useQuery } from '@tanstack/react-query';
import { showErrorToast } from '@talkvane/components';
import { useDeferUpdates } from '@talkvane/platform';
import axios from 'axios';
import { useTranslation } from 'react-i18next';
import { useConfigContext, type HostsConfig } from '../../config';
import { useLoginContext } from '../../session';
import { LoadingScreen, useCloseWhenDone, WebViewWithLoading } from '../../ui';
import { setCookies, validateCookie } from './stored-link';

const EdusynchDao = {
  getSso: async ({ thirdpartyService }: HostsConfig, contactId: string) => {
    const url = `${thirdpartyService}/edusynch/sso`;
    return (await axios.get<{ sso_url?: string } | null>(url, { params: { contactId } })).data;
  },
};

/** The link that opens the provider's site and signs the student in. */
const useEdusynch = () => {
  const { config } = useConfigContext();
  const contactId = useLoginContext().user?.contactId ?? '';
  const getUrl = async () => {
    const storedUrl = await validateCookie(contactId, Date.now());
    if (storedUrl) return storedUrl;
    const url = (await EdusynchDao.getSso(config, contactId))?.sso_url;
    if (!url) throw new Error('There is no link to the test preparation');
    setCookies(contactId, url, Date.now());
    return url;
  };
  const { data, error } = useQuery({
    queryKey: ['edusynch-sso'],
    queryFn: getUrl,
    enabled: !!contactId,
    // Never refetched while the screen is open, because another link would reload the test and lose the
    // answers. The link itself is stored for a week.
    gcTime: 0,
    staleTime: Infinity,
  });
  return { url: data, error };
};

export const TestPreparationScreen = () => {
  const { t } = useTranslation();
  const { url, error } = useEdusynch();
  useCloseWhenDone(!!error && !url, () => showErrorToast());
  // Delays updates of the app, because the student may leave the app during a test to look something up.
  useDeferUpdates();

  if (!url) return <LoadingScreen />;
  return <WebViewWithLoading url={url} title={t('pageLinks.testPrepShort')} />;
};
