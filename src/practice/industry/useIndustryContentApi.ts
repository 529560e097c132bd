import axios from 'axios';
import { asList } from '@talkvane/services';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { pendingItems } from '../../offline-queue/queue-storage';
import { mergeIndustries, type IndustryTag } from './industry-tags';

const tagType = 'INDUSTRY';

export const useIndustryContentApi = () => {
  const { courseServiceHost } = useConfigContext().config;
  const { id, contactId } = useLoginContext().user ?? {};
  const fetchSelectedIndustries = async () => {
    const [pending] = await pendingItems(id, 'Industries');
    if (pending) return pending.tags;
    const url = `${courseServiceHost}/person-tags?tagType=${tagType}`;
    const { data } = await axios.get<IndustryTag[]>(url, { params: { tagType, contactId } });
    return asList(data, 'name').map((tag) => ({ ...tag, selected: true }));
  };
  return {
    fetchSelectedIndustries,
    /**
     * Fetches all industries, and marks the student's own. If `selected` is missing, fetches the student's
     * own too.
     */
    fetchAvailableIndustries: async (selected?: IndustryTag[]) => {
      const own = selected ?? (await fetchSelectedIndustries());
      const { data } = await axios.get<IndustryTag[]>(`${courseServiceHost}/tags`, {
        params: { tagType },
      });
      return mergeIndustries(asList(data, 'name'), own);
    },
  };
};
