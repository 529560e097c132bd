import { useQuery } from '@tanstack/react-query';
import { useToastMessage } from '@talkvane/components';
import axios from 'axios';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { LoadingScreen, useLateClose, WebViewWithLoading } from '../../ui';
import { setCookies, validateCookie } from './kept-link';

/** The link that opens the provider's site with the student signed in. */
const useEdusynch = () => {
  const { thirdpartyService } = useConfigContext().config;
  const contactId = useLoginContext().user?.contactId ?? '';
  const getUrl = async () => {
    const kept = await validateCookie(contactId, Date.now());
    if (kept) return kept;
    const { data } = await axios.get<{ sso_url?: string } | null>(
      `${thirdpartyService}/edusynch/sso`,
      { params: { contactId } },
    );
    if (!data?.sso_url) throw new Error('There is no link to the test preparation');
    setCookies(contactId, data.sso_url, Date.now());
    return data.sso_url;
  };
  const { data, error } = useQuery({
    queryKey: ['edusynch-sso', contactId],
    queryFn: getUrl,
    enabled: !!contactId,
  });
  return { url: data, error };
};

export const TestPreparationScreen = () => {
  const { t } = useTranslation();
  const { showToast } = useToastMessage();
  const { url, error } = useEdusynch();
  useLateClose(!!error && !url, () =>
    showToast({ message: t('errors.unablePerformAction'), type: 'error' }),
  );

  if (!url) return <LoadingScreen />;
  return <WebViewWithLoading url={url} title={t('pageLinks.testPrepShort')} />;
};
