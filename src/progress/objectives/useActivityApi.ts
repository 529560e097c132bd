import { asRecord } from '@talkvane/services';
import axios from 'axios';
import { useCallback } from 'react';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';

/** What the student has done so far, in all levels. */
export type ActivityCounters = {
  hotStreakCount?: number;
  liveClasses?: number;
  units?: number;
  practiceHours?: number;
  privateClasses?: number;
};

export const useActivityApi = () => {
  const { kravelServiceUrl } = useConfigContext().config;
  const personId = useLoginContext().user?.id;
  const fetchActivities = useCallback(async () => {
    const url = `${kravelServiceUrl}/activities`;
    return asRecord((await axios.get<ActivityCounters>(url, { params: { personId } })).data);
  }, [kravelServiceUrl, personId]);
  return { fetchActivities };
};
