import axios from 'axios';
import { useTranslation } from 'react-i18next';
import { reportAndShow } from '@talkvane/components';
import {
  joinMeeting as enterMeeting,
  holdTab,
  openPageOrThrow,
  showAlert,
} from '@talkvane/platform';
import { isAtLeastVersion } from '@talkvane/utils';
import { RemoteConfigValue, useConfigContext, useRemoteConfig } from '../../config';
import { version } from '../../config/version';
import { useProfileContext } from '../../session';
import { readMeeting, type JoinRequest } from './classroom';

/** Opens video meetings: in the app where its version may, else as the system does. */
export const useZoom = () => {
  const { t } = useTranslation();
  const { zoomTestLink } = useConfigContext().config;
  const { profile } = useProfileContext();
  const firstName = profile.firstName ?? '';
  const lastName = profile.lastName ?? '';
  const minimum = useRemoteConfig().getRemoteValue(RemoteConfigValue.MIN_APP_VERSION_ZOOM_SDK);

  const joinMeeting = async ({ meetingUrl, userName }: JoinRequest): Promise<unknown> => {
    const isInApp = typeof minimum === 'string' && isAtLeastVersion(version, minimum);
    if (!isInApp) return openPageOrThrow(meetingUrl);
    return enterMeeting({ ...readMeeting(meetingUrl), meetingUrl, userName });
  };

  const openZoomTest = async () => {
    const tab = holdTab();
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

  /** The others on the tour see no more than an initial of the last name. */
  const openPlatformTourZoom = async (meetingUrl: string) => {
    const userName = `${firstName} ${lastName.charAt(0)}`;
    await joinMeeting({ meetingUrl, userName }).catch(reportAndShow);
  };

  return { joinMeeting, openZoomTest, openPlatformTourZoom };
};
