import axios from 'axios';
import { asList } from '@talkvane/services';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { unsentOf } from '../../unsent/kept';
import { mergeIndustries, type IndustryTag } from './industry-tags';

const tagType = 'INDUSTRY';

export const useIndustryContentApi = () => {
  const { courseServiceHost } = useConfigContext().config;
  const { id, contactId } = useLoginContext().user ?? {};
  const fetchSelectedIndustries = async () => {
    const [unsent] = await unsentOf(id, 'Industries');
    if (unsent) return unsent.tags;
    const url = `${courseServiceHost}/person-tags?tagType=${tagType}`;
    const { data } = await axios.get<IndustryTag[]>(url, { params: { tagType, contactId } });
    return asList(data, 'name').map((tag) => ({ ...tag, selected: true }));
  };
  return {
    fetchSelectedIndustries,
    /** Gives all fields of work; without the student's own list that one is fetched first. */
    fetchAvailableIndustries: async (selected?: IndustryTag[]) => {
      const own = selected ?? (await fetchSelectedIndustries());
      const { data } = await axios.get<IndustryTag[]>(`${courseServiceHost}/tags`, {
        params: { tagType },
      });
      return mergeIndustries(asList(data, 'name'), own);
    },
  };
};
