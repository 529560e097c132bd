import axios from 'axios';
import { useTranslation } from 'react-i18next';
import { reportAndShowError } from '@talkvane/components';
import {
  joinMeeting as enterMeeting,
  reserveTab,
  openExternalPageOrThrow,
  showAlert,
} from '@talkvane/platform';
import { isAtLeastVersion } from '@talkvane/utils';
import { RemoteConfigValue, useConfigContext, useRemoteConfig } from '../../config';
import { version } from '../../config/version';
import { useProfileContext } from '../../session';
import { readMeeting, type JoinRequest } from './classroom';

/** Opens video meetings inside the app if the remote config allows it, otherwise as a web page. */
export const useZoom = () => {
  const { t } = useTranslation();
  const { zoomTestLink } = useConfigContext().config;
  const { profile } = useProfileContext();
  const firstName = profile.firstName ?? '';
  const lastName = profile.lastName ?? '';
  const minimum = useRemoteConfig().getRemoteValue(RemoteConfigValue.MIN_APP_VERSION_ZOOM_SDK);

  const joinMeeting = async ({ meetingUrl, userName }: JoinRequest): Promise<unknown> => {
    const isInApp = typeof minimum === 'string' && isAtLeastVersion(version, minimum);
    if (!isInApp) return openExternalPageOrThrow(meetingUrl);
    return enterMeeting({ ...readMeeting(meetingUrl), meetingUrl, userName });
  };

  const openZoomTest = async () => {
    const tab = reserveTab();
    try {
      const { data } = await axios.post<{ result?: { url?: string } } | null>(
        zoomTestLink,
        new URLSearchParams({ type: 'test' }).toString(),
        { headers: { 'content-type': 'application/x-www-form-urlencoded' } },
      );
      const meetingUrl = data?.result?.url;
      if (!meetingUrl) throw new Error('There is no meeting to test with');
      if (tab) tab.show(meetingUrl);
      else await joinMeeting({ meetingUrl, userName: `${firstName} ${lastName}` });
    } catch {
      tab?.close();
      showAlert(t('login.tryAgain'));
    }
  };

  /** Joins the platform tour with the last name's initial only, because other students see the name. */
  const openPlatformTourZoom = async (meetingUrl: string) => {
    const userName = `${firstName} ${lastName.charAt(0)}`;
    await joinMeeting({ meetingUrl, userName }).catch(reportAndShowError);
  };

  return { joinMeeting, openZoomTest, openPlatformTourZoom };
};
