import { useEffect, type ComponentType } from 'react';
import { useAnalytics } from './useAnalytics';

/** Wraps a screen so that it logs an event when it mounts. */
export const withAnalyticsTrackHOC = <Props extends object>(
  Screen: ComponentType<Props>,
  eventName: string,
) => {
  const TrackedScreen = (props: Props) => {
    const { log } = useAnalytics();
    useEffect(() => {
      log(eventName);
    }, [log]);
    return <Screen {...props} />;
  };
  return TrackedScreen;
};
