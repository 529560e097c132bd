import {
  log,
  reportError,
  requestTrackingPermission,
  setAudioMode,
  initMeetingSdk,
} from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { useBranchioLinkSubscribe, useSearchAdsTracking } from '../../attribution';
import { Alerts } from '../../ui/dialogs/Alerts';

/**
 * Sets up the device's services at start-up. Rendered beside the screens, so that its state doesn't re-render
 * them.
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
