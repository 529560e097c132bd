import { RemoteConfigValue, useRemoteConfig } from '../config';

/** The ids of the products that new accounts get, for adults and for minors. */
export const useLFARemoteConfigProducts = () => {
  const { getRemoteValue } = useRemoteConfig();
  return {
    lfaProductAdultId: getRemoteValue(RemoteConfigValue.LFA_PRODUCT_ID),
    lfaProductUnder18Id: getRemoteValue(RemoteConfigValue.LFA_PRODUCT_UNDER_18_ID),
  };
};

/** The ids of the age ranges that can sign up. `undefined` until the remote config has loaded. */
export const useLFARemoteConfigAgeRanges = () => {
  const { getRemoteValue } = useRemoteConfig();
  return { lfaAgeRangeIds: getRemoteValue(RemoteConfigValue.LFA_AGE_RANGE_CHERRY_PICK) };
};

/** Whether the school wants to know which ad or link led to a new account. */
export const useLFARemoteConfigUtmLogging = () => {
  const { getRemoteValue } = useRemoteConfig();
  return {
    lfaUtmLoggingEnabled: getRemoteValue(RemoteConfigValue.LFA_UTM_LOGGING_ENABLED) ?? true,
  };
};
