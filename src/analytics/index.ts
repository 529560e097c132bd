export { AnalyticsEvent } from './AnalyticsEvent';
export { useAnalytics } from './useAnalytics';
export { withAnalyticsTrackHOC } from './withAnalyticsTrackHOC';
