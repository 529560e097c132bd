import * as StoreReview from 'expo-store-review';
import axios from 'axios';
import { coverApp, log } from '@talkvane/platform';
import { useSteadyActions } from '@talkvane/utils';
import { useConfigContext } from '../../config';
import { useProfileContext } from '../../session';

/** Asks for a review in the store; the school decides whom, and when. */
export const useStoreReview = () => {
  const { gamificationServiceUrl } = useConfigContext().config;
  const { contactId } = useProfileContext().profile;
  return useSteadyActions({
    requestReview: async () => {
      try {
        if (!(await StoreReview.isAvailableAsync())) return;
        const { data } = await axios.get<{ selectedForInAppReview?: boolean } | null>(
          `${gamificationServiceUrl}/in-app-reviews`,
          { params: { contactId } },
        );
        if (data?.selectedForInAppReview === true) {
          await coverApp(StoreReview.requestReview());
        }
      } catch (error) {
        log.error('The review could not be asked for', error);
      }
    },
  });
};
