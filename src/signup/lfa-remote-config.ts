import { RemoteConfigValue, useRemoteConfig } from '../config';

/** What new accounts are for, by age. */
export const useLFARemoteConfigProducts = () => {
  const { getRemoteValue } = useRemoteConfig();
  return {
    lfaProductAdultId: getRemoteValue(RemoteConfigValue.LFA_PRODUCT_ID),
    lfaProductUnder18Id: getRemoteValue(RemoteConfigValue.LFA_PRODUCT_UNDER_18_ID),
  };
};

/** The ages that may sign up; none before the school has named them. */
export const useLFARemoteConfigAgeRanges = () => {
  const { getRemoteValue } = useRemoteConfig();
  return { lfaAgeRangeIds: getRemoteValue(RemoteConfigValue.LFA_AGE_RANGE_CHERRY_PICK) };
};

/** Whether the school wants to know how new students came here. */
export const useLFARemoteConfigUtmLogging = () => {
  const { getRemoteValue } = useRemoteConfig();
  return {
    lfaUtmLoggingEnabled: getRemoteValue(RemoteConfigValue.LFA_UTM_LOGGING_ENABLED) ?? true,
  };
};
