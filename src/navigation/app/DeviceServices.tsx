import {
  initMeetingSdk,
  log,
  reportError,
  requestTrackingPermission,
  setAudioMode,
} from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { useBranchioLinkSubscribe, useSearchAdsTracking } from '../../attribution';
import { Alerts } from '../../ui/dialogs/Alerts';

/**
 * Starts services such as link tracking, meetings and audio. Rendered beside the screens, so that its state
 * doesn't re-render them.
 */
export const DeviceServices = () => {
  const [mayFollowLinks, setMayFollowLinks] = useState(false);
  useBranchioLinkSubscribe(mayFollowLinks);
  useSearchAdsTracking();

  useEffect(() => {
    requestTrackingPermission()
      .catch(reportError)
      .finally(() => setMayFollowLinks(true));
    initMeetingSdk().then(() => log.debug('ZoomUs Initialized'), reportError);
    setAudioMode().catch(reportError);
  }, []);
  return <Alerts />;
};
